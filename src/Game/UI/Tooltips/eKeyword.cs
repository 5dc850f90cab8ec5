/*
 * Lists the keywords as plain enum values numbered from 0 in the order written, so Enhance is 0
 * and Remove 1, and inserting one shifts those after it.
 */
namespace Game;

/// <summary>The words that tooltips explain.</summary>
public enum eKeyword
{
    Enhance, Remove, Duplicate, Change, Power, Shield, Debuff, Suppression, Chills, Break, Vulnerable, Constraints, Poison, Fainting,
    Disarray, Bleeding, Rock, PsySphere, WaterArea, Whirlpool, Vine, Seal, Counter, Critical, Evasion, Pierce, Split, Burst, Mat,
    Lightweight, Heavyweight, Accelerate, Lantern, Plunder, Escape, Bind, VineGrowth, SelfDestruct, SorrowAndJoy, DiseasedHeart,
    GrantSplit, TheEnd, FoxFire, Seduction,
}

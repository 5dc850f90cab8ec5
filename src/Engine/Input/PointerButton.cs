/*
 * Names the pointer's buttons for setting and asking.
 */
namespace Engine;

/// <summary>
/// Cast to a bit number in `ButtonSet`, so values stay below 64.
/// </summary>
public enum PointerButton { Primary, Secondary }

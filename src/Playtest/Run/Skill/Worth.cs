namespace Playtest;

/// <summary>What wards are worth, in HP: what they cost the foes now, what they spare the pupil until the next turn, and what comes of them later.</summary>
internal readonly record struct Worth(float Damage = 0, float Cover = 0, float Later = 0)
{
    public float Sum => Damage + Cover + Later;

    public static Worth operator +(Worth one, Worth other) => new(one.Damage + other.Damage, one.Cover + other.Cover, one.Later + other.Later);
    public static Worth operator *(float times, Worth one) => new(times * one.Damage, times * one.Cover, times * one.Later);
}

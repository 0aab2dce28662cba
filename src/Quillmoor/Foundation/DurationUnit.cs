namespace Quillmoor;

/// <summary>From the largest to the smallest.</summary>
public enum DurationUnit
{
    Day,
    Hour,
    Minute,
}

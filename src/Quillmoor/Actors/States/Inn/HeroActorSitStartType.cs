namespace Quillmoor;

/// <summary>Sitting down, already seated, or standing up at once.</summary>
public enum HeroActorSitStartType { Start, Loop, End }

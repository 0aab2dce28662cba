namespace Hearth;

/// <summary>Marks a button that is meant to be tapped quickly.</summary>
public sealed class QuickTaps : SceneComponent, IHearsQuickTaps;

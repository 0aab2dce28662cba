namespace Quillmoor.Art.Clips;

/// <summary>The faces that somebody makes while he speaks in a scene.</summary>
internal enum Mood
{
    Calm,
    Glad,
    Cross,
    Sad,
    Startled,

    /// <summary>Means more than he says.</summary>
    Wry,
}

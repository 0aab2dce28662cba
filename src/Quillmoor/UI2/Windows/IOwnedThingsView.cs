namespace Quillmoor;

/// <summary>
/// A part of a window that shows what the player owns, or keeps a choice among it. The windows on top may use that up,
/// so the stack has all such parts read it again when their window is back on top.
/// </summary>
public interface IOwnedThingsView
{
    /// <summary>Only reads and shows, and drops a choice that can't be made any more. Whatever is owned stays as it is.</summary>
    void ReadAgain();
}

namespace Quillmoor.Server.Storage;

internal abstract class SavedPart
{
    /// <summary>Writes the changed entries.</summary>
    public abstract void Write();
}

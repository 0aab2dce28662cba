namespace Quillmoor.Server.Storage;

internal abstract class SavedPart
{
    /// <summary>Writes the changed entries and says whether there were any.</summary>
    public abstract bool Write();
}

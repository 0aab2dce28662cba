namespace Quillmoor.Server.Storage;

internal sealed class IdCounter
{
    public long Last { get; set; }
}

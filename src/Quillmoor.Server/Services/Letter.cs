namespace Quillmoor.Server.Services;

/// <summary>A saved mail: what its reader sees, and what it pays.</summary>
internal sealed class Letter
{
    public MailInfoViewOnly View { get; set; } = new();

    public Goods Goods { get; set; } = new();

    /// <summary>By how much the machine's clock was behind when the letter was sent.</summary>
    public TimeSpan Lead { get; set; }
}

namespace Quillmoor;

/// <summary>Belongs together: a tutorial that points at a part of it leaves all of it light. Windows are like that without being told.</summary>
public interface ILitAsOne
{
    /// <summary>In units of the screen, from its middle.</summary>
    Area Light { get; }
}

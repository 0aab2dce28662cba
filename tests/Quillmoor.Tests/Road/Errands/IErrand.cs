namespace Quillmoor.Tests.Road;

/// <summary>A piece of work that a quest asks for.</summary>
internal interface IErrand
{
    /// <summary>Comes one step closer to its end. False if there is no way.</summary>
    bool TryRun(Innkeeper player);
}

namespace Quillmoor.Tests.Road;

/// <summary>Something that a player does whenever there is occasion for it.</summary>
internal interface IHabit
{
    /// <summary>Does one thing. False if there was nothing to do.</summary>
    bool TryAct(Innkeeper player);
}

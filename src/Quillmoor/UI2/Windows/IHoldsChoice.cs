namespace Quillmoor;

/// <summary>A part of a window in which the player picks many things. The back key asks before it throws them away.</summary>
public interface IHoldsChoice
{
    int ChosenCount { get; }
}

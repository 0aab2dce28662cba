namespace Quillmoor;

/// <summary>The steps of one run of a tutorial. Each sets something up and arranges its own end.</summary>
public sealed class TutorialData(params List<Action> steps)
{
    public List<Action> Sequences { get; } = steps;

    public void AddSequenceAction(Action action) => Sequences.Add(action);

    public Action? GetSequenceAction(int index) => index < Sequences.Count ? Sequences[index] : null;
}

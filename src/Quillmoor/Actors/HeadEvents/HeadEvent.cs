namespace Quillmoor;

/// <summary>The group of things that float over one actor, and the choice of which are shown.</summary>
public abstract class HeadEvent(Actor actor)
{
    public Actor TargetActor { get; } = actor;

    /// <summary><see cref="HeadEventType.Disabled"/> while the group is switched off.</summary>
    public HeadEventType CurrentShowingType { get; protected set; }

    /// <summary>The group's place in the stack of its level; 0 is drawn first.</summary>
    public int UIDepth { get; private set; }

    /// <summary>Remembered, since the actor may be in another level or in none by the time that the group leaves it.</summary>
    internal List<HeadEvent>? LevelStack { get; set; }

    public HeadEventType GetCurrentType() => CurrentShowingType;

    public void SetDepth(int depth)
    {
        UIDepth = depth;
        CheckShowingStatusOfAll();
    }

    public void SetVisibility(bool flag)
    {
        if (flag) TurnOnHeadEvent();
        else TurnOffHeadEvent();
        CheckShowingStatusOfAll();
    }

    public abstract void CheckShowingStatusOfAll();

    public abstract void TurnOnHeadEvent();

    public abstract void TurnOffHeadEvent();
}

namespace Hearth;

/// <summary>Hears when a finger comes down on its object, and when that finger is lifted, wherever it is then.</summary>
public interface IHearsPress
{
    void OnPress(bool isDown);
}

/// <summary>Hears every movement of the finger that has pressed its object, from the first unit on.</summary>
public interface IHearsDrag
{
    /// <param name="delta">Since the last one, in units of the reference screen, y up.</param>
    void OnDrag(Vector2 delta);
}

/// <summary>Hears the presses and movements that begin on something within its object, unless that hears movements itself.</summary>
public interface IHearsDragWithin : IHearsPress, IHearsDrag;

/// <summary>Hears a press that was lifted over the same object, after the release, unless somebody took it for a drag.</summary>
public interface IHearsTap
{
    void OnTap();
}

/// <summary>On what is meant to be tapped quickly, like a plus: it also hears the second press of a double click that has begun on it.</summary>
public interface IHearsQuickTaps
{
    bool TakesQuickTaps => true;
}

/// <summary>
/// On what asks something, or gives or takes it at a tap: where the latest tap was, neither it nor anything below it in the tree hears a press before
/// it has stood there for half a second.
/// </summary>
public interface IWantsToBeRead
{
    /// <summary>In real time.</summary>
    double ShownAt { get; }
}

public interface IHearsWheel
{
    /// <param name="steps">Notches of the wheel, up is positive.</param>
    void OnWheel(float steps);
}

/// <summary>Hears when a mouse without a pressed button comes over its object and leaves it.</summary>
public interface IHearsHover
{
    void OnHover(bool isOver);
}

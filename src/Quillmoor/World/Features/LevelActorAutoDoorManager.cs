using OpenState = Quillmoor.LevelActorAnimation.OpenState;

namespace Quillmoor;

/// <summary>Keeps a door open while somebody passes. Who never reports back is forgotten after some seconds.</summary>
public sealed class LevelActorAutoDoorManager : SceneComponent
{
    private const float CheckEveryInS = 2, ForgetAfterInS = 6;

    /// <summary>How far from its place before the door a body begins to fade, and how long the way is until it is gone.</summary>
    private const float FadesFrom = .15f, FadingWay = .65f;

    public LevelActor OwnerActor;

    /// <summary>Before the door, inside the room.</summary>
    public SceneObject? InitPositionObject;

    /// <summary>The doorway.</summary>
    public SceneObject? MainPositionObject;

    /// <summary>Null for a way out that has no leaf.</summary>
    public LevelActorAnimation? DoorAnimation;

    private readonly OrderedDictionary<HeroActor, double> requestTimes = [];

    /// <summary>Whom the doorway may hide, whoever holds the door: some wait in it for a while before they walk on.</summary>
    private readonly List<HeroActor> passing = [];

    private float elapsedDoorCheckTime;

    /// <summary>Only a note: what keeps the door shut is the lock of its level.</summary>
    public bool IsDisabled { get; private set; }

    public IReadOnlyCollection<HeroActor> UsingDoorActors => requestTimes.Keys;

    public void RequestOpenDoor(HeroActor user)
    {
        if (OwnerActor.IsLevelLocked) return;
        if (requestTimes.Count == 0) TemporarilyOpenDoor();
        requestTimes.TryAdd(user, GameTime.Now);
        if (!passing.Contains(user) && !HasPassed(user)) passing.Add(user);
    }

    public void RequestCloseDoor(HeroActor user)
    {
        requestTimes.Remove(user);
        if (requestTimes.Count == 0) TemporarilyCloseDoor();
    }

    public void Enable()
    {
        IsDisabled = false;
        DoorAnimation?.State = OpenState.Ready;
    }

    public void Disable()
    {
        TemporarilyCloseDoor();
        IsDisabled = true;
        DoorAnimation?.State = OpenState.Ready;
    }

    /// <summary>Opens whoever uses the door or not.</summary>
    public void TemporarilyOpenDoor()
    {
        switch (DoorAnimation?.State)
        {
            case OpenState.Ready: DoorAnimation.Start(); break;
            case OpenState.Terminating: DoorAnimation.RequestCustomOpen = true; break;

            // The last user may have asked to close while the door was still opening.
            case OpenState.Starting or OpenState.Started: DoorAnimation.RequestCustomClose = false; break;
        }
    }

    public void TemporarilyCloseDoor()
    {
        switch (DoorAnimation?.State)
        {
            case OpenState.Starting or OpenState.Started: DoorAnimation.RequestCustomClose = true; break;

            // It would open again for somebody who has left already, and nobody would close it.
            case OpenState.Terminating: DoorAnimation.RequestCustomOpen = false; break;
        }
    }

    protected override void EachFrame()
    {
        for (int i = passing.Count - 1; i >= 0; i--)
            if (HasPassed(passing[i])) passing.RemoveAt(i);
        if ((elapsedDoorCheckTime += GameTime.Step) < CheckEveryInS) return;
        elapsedDoorCheckTime = 0;
        for (int i = requestTimes.Count - 1; i >= 0; i--)
        {
            (HeroActor user, double askedAt) = requestTimes.GetAt(i);
            if (GameTime.Now - askedAt >= ForgetAfterInS) RequestCloseDoor(user);
        }
    }

    /// <summary>
    /// Also fades the body where it is now. Solid, it would go through the light behind the door bit by bit, and leave hands and hems hanging there.
    /// </summary>
    private bool HasPassed(HeroActor user)
    {
        if (InitPositionObject is not { } inside || MainPositionObject is not { } doorway) return true;
        if (!user.Exists() || user.ContainingLevel != OwnerActor.LvData) return !requestTimes.ContainsKey(user);

        float way = Vector3.Dot(user.Position - inside.Position, Maths.Unit(doorway.Position - inside.Position));
        float opacity = 1 - Math.Clamp((way - FadesFrom) / FadingWay, 0, 1);
        user.MaterialControl.FadeControl.SetOpacity(opacity);
        return opacity == 1 && !requestTimes.ContainsKey(user);
    }
}

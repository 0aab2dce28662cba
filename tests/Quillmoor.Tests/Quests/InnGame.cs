/*
 * Plays the timed requests of the inn by pressing and releasing at points on the screen while the
 * game is stepped frame by frame. TapAlong asks TargetOf for something to tap, which builds the
 * candidates for the mission and takes the first that PlaceOnScreen finds within reach. A request
 * must already be running when it is called.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>Plays the timed games in the inn as a brisk person would, and taps only what the screen shows.</summary>
internal static class InnGame
{
    /// <summary>Three taps a second.</summary>
    private const int FramesBetweenTaps = 20;

    private static EmergencyRequestController Bar => MainTopPanel.Instance.EmergencyController;

    /// <summary>Until it is won or the time is up.</summary>
    public static void TapAlong()
    {
        PubEmergencyRequestMissionType mission = Bar.CurrentPlayingSpec!.PlayingSpec.MissionType;
        // The forge has to be scrolled into view first, since targets out of sight are passed
        // over.
        if (mission == PubEmergencyRequestMissionType.FixRoom) ScrollToForge();
        while (Bar.IsRunning)
        {
            if (TargetOf(mission) is { } target) TapAt(target);
            // Steps even when there was nothing to tap; otherwise no game time would pass and the
            // loop could not end. A round with a tap lasts 21 frames, as the tap takes one itself.
            for (int frame = 0; frame < FramesBetweenTaps; frame++) Step();
        }
    }

    /// <summary>From the lobby.</summary>
    public static void ScrollToForge() => Play("drag Finger 0 -200", "wait 1");

    public static void TapAt(Vector3 point) => TapAt(OnScreen(point));

    private static Vector2? TargetOf(PubEmergencyRequestMissionType mission)
    {
        List<HeroActor> bodies = [.. Scene.FindAll<HeroActor>().Where(body => body is { HeroData: not null, ContainingLevel: not null })];
        IEnumerable<SceneObject> guests = bodies.Where(body => !body.PropDropped).Select(body => body.Owner);
        // The order decides what is tapped. For TouchTrash, props come before guests; where bodies
        // are shuffled, the taps spread over them instead of hitting the same one again and again.
        IEnumerable<SceneObject> things = mission switch
        {
            PubEmergencyRequestMissionType.SpawnInn =>
                bodies.Where(body => body.IsEnemy && body.UserClickEvent is not null).Select(body => body.Owner),
            PubEmergencyRequestMissionType.FixRoom => Game.PlayerData.LevelManager.BlackSmith!.LvRendering!.Owner.FindAll<PickingHitBox>()
                .Where(box => box.Type == PickingObjectType.Eyecandy3).Select(box => box.Owner),
            PubEmergencyRequestMissionType.TouchTrash => Scene.FindAll<PropActor>().Where(prop => prop.UserClickEvent is not null)
                .Select(prop => prop.Owner).Concat(guests.OrderBy(_ => Game.RandomGenerator.Next())),
            _ => bodies.Select(body => body.Owner).OrderBy(_ => Game.RandomGenerator.Next()),
        };
        // Places are worked out one at a time up to the first usable one; null if there is none.
        return things.Select(PlaceOnScreen).FirstOrDefault(place => place is not null);
    }

    /// <summary>Null for what is out of sight or lies below a widget.</summary>
    private static Vector2? PlaceOnScreen(SceneObject thing)
    {
        if (thing.Find<Collider>() is not { } collider) return null;
        Vector2 place = OnScreen(collider.Owner.ToWorld(collider.Center));
        bool isShown = MathF.Abs(place.X) < InterfaceRoot.ReferenceWidth / 2f && MathF.Abs(place.Y) < InterfaceRoot.ReferenceHeight / 2f;
        // The touch must land on the object that drags the camera, which means that no widget lies
        // above the place.
        return isShown && Touch.ObjectAt(place)?.Get<MainSceneCameraDragHandler>() is not null ? place : null;
    }

    private static Vector2 OnScreen(Vector3 point)
    {
        Vector3 seen = Game.CameraManager.GetViewCamera(ScreenType.Inn).WorldToView(point);
        // View coordinates run from 0 to 1, screen places from the middle: a view point of (.75,
        // .5) becomes (200, 0).
        return (new Vector2(seen.X, seen.Y) - new Vector2(.5f)) * new Vector2(800, InterfaceRoot.ReferenceHeight);
    }

    private static void TapAt(Vector2 place)
    {
        // The frame in between lets the game see the finger down before it is lifted. The release
        // takes effect in the caller's next step.
        Touch.Press(place);
        Step();
        Touch.Release(place);
    }
}

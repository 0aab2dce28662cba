/*
 * Checks scenes that take over the inn's view: a new floor sliding in, and the camera work on a
 * room. Each test starts in the "mid" account, begins a scene directly through the game's objects
 * and looks at the inn while it runs. Two of them then check that menus, bodies, camera and
 * windows are given back; the other ends the session in the middle of the scene.
 */
using Quillmoor.Server.Players;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.InnCustomizingTests;

public sealed class InnSceneTests : IDisposable
{
    private readonly PlayedGame game = new(patches: true);

    public InnSceneTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ANewFloorSlidesInWhileNothingCanBeTouched()
    {
        LevelInfo info = null!;
        // The floor is added on the server first, and the client's LevelData is then filled from
        // that answer, so both sides know it by the same InstanceID.
        game.OnServer((realm, player) => info = Floors.Add(realm, player, LevelType.GameRoom));
        LevelData floor = new()
        {
            InstanceID = info.InstanceID,
            Floor = info.floor,
            Level = info.Level,
            Spec = Game.LevelSpec.FindByName(info.SpecName),
        };
        LevelData attic = Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom)!;
        // Kept before the build, because the attic moves up and the new floor takes this place.
        Vector3 place = attic.LvRendering!.Owner.Position;
        // The porter carries a box and a sleep effect, so the scene has more to hide and bring
        // back than the body alone.
        HeroActor porter = attic.NpcActors[0];
        porter.CreateAlchemyRoomBoxProp();
        EffectProcedure.CreateSleepEffect(porter, porter.HeroActorSpec.SleepBaseEffect);
        List<string> heard = [];
        InnCustomManager.OnAddOrEnhanceLevelDone += () => heard.Add("added");

        Play("tap InnMenu/To do", "tap InnMenu/Arrow", "wait 1");
        Game.LevelActorManager.Run(
            Game.PlayerData.InnCustomManager.BuildNewLevel(floor, showPresentationButCanIgnore: false, () => heard.Add("done")));
        // An X beyond 1 means that the floor is still off to the side, so the checks below fall
        // into the middle of the slide.
        Until(() => floor.LvRendering?.Owner.Position.X > 1);
        InnMenu menu = MenuPanel.Instance!.InnMenuController;
        Assert.False(menu.IsQuestInfoShown || menu.Owner.Find<InnMenuTopLeftSubMenuControl>()!.IsMainMenuShown);
        Assert.All(Game.PlayerData.LevelManager.LobbyLevel!.NpcActors, body => Assert.True(body.Status.IsHidden));
        Assert.Equal((false, false), ShowsBoxAndSleep());
        // Escape must open nothing during the scene, so the window stack stays empty.
        Play("key Escape", "wait .5");
        Assert.Equal(0, Stack.Count);
        // The menu can be tapped again only when the scene is over, so this tap also waits for its
        // end.
        Play("tap MenuCategory_Inn");

        Assert.Equal(["added", "done"], heard);
        Assert.Equal(place, floor.LvRendering!.Owner.Position);
        // If the attic stood at height 10 and a level were 4 high, the new floor would now be at
        // 10 and the attic at 14.
        Assert.Equal(place.Y + ClientConstants.InnLevelHeight, attic.LvRendering.Owner.Position.Y);
        Assert.NotNull(floor.LevelUi);
        Assert.All(attic.NpcActors.Append(Assert.Single(floor.NpcActors)), body => Assert.False(body.Status.IsHidden));
        Assert.Equal((true, true), ShowsBoxAndSleep());
        Assert.False(MainUiConnector.Instance.CameraDragHandler.IsCustomViewChanging);
        Kill(game);

        (bool, bool) ShowsBoxAndSleep() => (porter.HoldingProp!.Owner.Find<MeshBody>() is { Visible: true }, porter.SleepEffect!.Active);
    }

    [Theory]
    [InlineData(ServerFailureType.FatalError)]
    [InlineData(ServerFailureType.SessionExpired)]
    public void AnEndedSessionIsToldAndAnsweredAlsoDuringAScene(ServerFailureType failure)
    {
        game.AllowErrors(failure.ToString());
        Play("tap MenuCategory_Inn", "tap MenuItem_Bedroom", "wait Bed", "wait 1");
        Game.GlobalObjects.InnEventCameraControl.HeroEvolutionControl.BeginCameraWork(
            Game.PlayerData.LevelManager.FindLevel(LevelType.TrainingRoom)!, skipCallback: null);
        // The scene hides the open window, so once it is gone the scene has taken over.
        Play("gone UiWinBedroom");
        game.Proxy.Refuse("/mailbox/", failure);
        // Sends a request at once, which meets the refusal while the scene still runs. The message
        // depends on the failure, but both end in a restart.
        Game.PlayerData.MailBox.UpdateNow();
        string message = failure == ServerFailureType.SessionExpired ? ConstString.UI_PacketIDUnmatched : ConstString.UI_ErrorMsgDefault;
        Restarts(() => Dismiss(message));
    }

    [Fact]
    public void ASceneZoomsOnItsRoomAndGivesTheWindowBack()
    {
        InnEventCameraControl cameras = Game.GlobalObjects.InnEventCameraControl;
        LevelData room = Game.PlayerData.LevelManager.FindLevel(LevelType.TrainingRoom)!;
        MeshBody sign = room.LvRendering!.BoxConnector.MainSign!.Get<MeshBody>()!;
        Play("tap MenuCategory_Inn", "tap MenuItem_Bedroom", "wait Bed", "wait 1");

        cameras.HeroEvolutionControl.BeginCameraWork(room, skipCallback: null);
        cameras.HeroEvolutionControl.ShowFocusEffect();
        Play("gone UiWinBedroom");
        Game.PlayerData.MailBox.UpdateNow();
        Play("wait 6.5");
        Assert.Equal((false, 0), (cameras.InnCamera.Blur, sign.Material.Tint.A));
        // A point two units above the room's origin must lie near the middle of the view's height,
        // within .05 of one half.
        Assert.InRange(cameras.InnEventCamera.WorldToView(room.LvRendering!.Owner.Position + Vector3.UnitY * 2).Y, .45f, .55f);

        cameras.HeroEvolutionControl.HideFocusEffect();
        // Ends the scene, after which the window has to return by itself; nothing here opens it
        // again.
        cameras.HeroEvolutionControl.FinCameraWork();
        Play("wait UiWinBedroom");
        Assert.Equal((true, 0, null), (cameras.InnCamera.Blur, cameras.InnEventControlUI.FocusEffectControl.FirstOverlay.Alpha, cameras.Texture));
        // The camera must be back at its first place and the sign, faded to 0 during the scene,
        // fully visible.
        Assert.Equal((cameras.CameraOriPos, 1), (cameras.InnCamera.Owner.LocalPosition, sign.Material.Tint.A));
        Play("tap UiWinBedroom/Close", "tap MenuCategory_Inn");
        Assert.True(cameras.InnCamera.Enabled);
    }
}

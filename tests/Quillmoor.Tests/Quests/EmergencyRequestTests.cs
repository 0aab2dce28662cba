using System.Numerics;
using Hearth;
using Orvane.Network.API.Definitions;
using Orvane.Network.API.Definitions.Spec;
using Orvane.Network.API.Definitions.Types;
using static Quillmoor.Tests.InnWork.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Quests;

public sealed class EmergencyRequestTests : PubTest
{
    private const int Slimes = 19, Trash = 20, Bellows = 21, Guests = 22, SlimeQuest = 24;

    /// <summary>Three taps a second: brisk, but nothing that a person could not do.</summary>
    private const int FramesBetweenTaps = 20;

    public static TheoryData<int> Games => [Slimes, Trash, Bellows, Guests];

    private static EmergencyRequestController Bar => MainTopPanel.Instance.EmergencyController;

    private static IEnumerable<HeroData> Monsters =>
        Game.PlayerData.HeroManager.HeroIdMap.Values.Where(hero => hero.HeroSpec.UniqueName == "Slime_01");

    [Theory]
    [MemberData(nameof(Games))]
    public void AGameIsLostThenCutOffThenWonAndPaid(int id)
    {
        EnterWith([id]);
        Begin(id);
        Play("wait 5", "skip 2m");
        Dismiss(ConstString.UI_EmergencyFailed);
        AssertInnIsBack();
        Assert.False(Commission(id).IsPurchased);

        Begin(id);
        Kill(game);
        Assert.Equal((false, false), (Commission(id).IsPurchased, Bar.IsRunning));

        Begin(id);
        Win();
        Assert.True(IsPubMarked);
        OpenPub();
        HandIn(id);
        Assert.True(Commission(id).IsCompleted);
    }

    [Fact]
    public void AWonGameThatWaitsIsLeftAloneByTheNextOneAndALostCallStillGivesTheInnBack()
    {
        EnterWith([Guests, Slimes]);
        Begin(Guests);
        Win();

        Begin(Slimes);
        game.Proxy.Refuse("/pubrequest/fail", ServerFailureType.NoExplorationInfo);
        Play("tap Emergency/Give up");
        Dismiss(ConstString.UI_EmergencyFailed);
        AssertInnIsBack();
        Assert.True(Commission(Guests) is { IsPurchased: true, IsGoalReached: true });

        Begin(Slimes);
        Win();
    }

    [Fact]
    public void AMainQuestIsLostAndWonLikeACommission()
    {
        EnterWith([Guests], (_, player) => player.Account.MainQuestInfo.CurrentQuestIndex = SlimeQuest);
        MainQuestDataManager story = Game.PlayerData.MainQuestDataManager;
        TakeMainQuest();
        Play("tap Emergency/Give up");
        Dismiss(ConstString.UI_EmergencyFailed);
        Assert.Null(story.StartedQuest);

        TakeMainQuest();
        Win();
        Assert.True(story.CheckQuestCompleted(story.StartedQuest, story.CurrentProgress));

        static void TakeMainQuest()
        {
            OpenPub();
            Play("tap Board/Take", "tap UiWinSimpleConfirm/OK");
            Until(() => Bar.IsRunning || Stack.Peek() is UiWinStoryPlayer);
            if (!Bar.IsRunning) Play("tap UiWinStoryPlayer/Skip");
            Until(() => Bar.IsRunning);
        }
    }

    private static void Begin(int id)
    {
        OpenPub();
        Accept(id);
        Assert.Equal((true, 0, false), (Bar.IsRunning, Stack.Count, Game.GlobalObjects.InnBottomMenu.Owner.Active));
    }

    /// <summary>Taps only what the screen shows.</summary>
    private static void Win()
    {
        PubEmergencyRequestMissionType mission = Bar.CurrentPlayingSpec!.PlayingSpec.MissionType;
        if (mission == PubEmergencyRequestMissionType.FixRoom) LookAtForge();
        while (Bar.IsRunning)
        {
            if (TargetOf(mission) is { } target) TapAt(target);
            for (int frame = 0; frame < FramesBetweenTaps; frame++) Step();
        }

        Dismiss(ConstString.UI_EmergencySuccess);
        AssertInnIsBack();
    }

    private static void LookAtForge()
    {
        MainViewTargetGroupController.Instance!.InnView.DragHandler.TriggerViewChangeToLevel(Game.PlayerData.LevelManager.BlackSmith, action: null);
        Play("wait 1");
    }

    private static Vector2? TargetOf(PubEmergencyRequestMissionType mission)
    {
        List<HeroActor> bodies = [.. Scene.FindAll<HeroActor>().Where(body => body is { HeroData: not null, ContainingLevel: not null })];
        IEnumerable<SceneObject> guests = bodies.Where(body => !body.PropDropped).Select(body => body.Owner);
        IEnumerable<SceneObject> things = mission switch
        {
            PubEmergencyRequestMissionType.SpawnInn =>
                bodies.Where(body => body.IsEnemy && body.UserClickEvent is not null).Select(body => body.Owner),
            PubEmergencyRequestMissionType.FixRoom => Game.PlayerData.LevelManager.BlackSmith!.LvRendering!.Owner.FindAll<PickingHitBox>()
                .Where(box => box.Type == PickingHitBox.PickingObjectType.Eyecandy3).Select(box => box.Owner),
            PubEmergencyRequestMissionType.TouchTrash => Scene.FindAll<PropActor>().Where(prop => prop.UserClickEvent is not null)
                .Select(prop => prop.Owner).Concat(guests.OrderBy(_ => Game.RandomGenerator.Next())),
            _ => bodies.Select(body => body.Owner).OrderBy(_ => Game.RandomGenerator.Next()),
        };
        return things.Select(PlaceOnScreen).FirstOrDefault(place => place is not null);
    }

    /// <summary>Null for what is out of sight or lies below a widget.</summary>
    private static Vector2? PlaceOnScreen(SceneObject thing)
    {
        if (thing.Find<Collider>() is not { } collider) return null;
        Vector3 seen = Game.CameraManager.GetViewCamera(ScreenType.Inn).WorldToView(collider.Owner.ToWorld(collider.Center));
        Vector2 place = (new Vector2(seen.X, seen.Y) - new Vector2(.5f)) * new Vector2(800, InterfaceRoot.ReferenceHeight);
        bool isShown = MathF.Abs(place.X) < InterfaceRoot.ReferenceWidth / 2f && MathF.Abs(place.Y) < InterfaceRoot.ReferenceHeight / 2f;
        return isShown && Touch.ObjectAt(place)?.Get<MainSceneCameraDragHandler>() is not null ? place : null;
    }

    private static void TapAt(Vector2 place)
    {
        Touch.Press(place);
        Step();
        Touch.Release(place);
    }

    private static void AssertInnIsBack()
    {
        Play("gone Emergency", "wait MenuCategory_Inn", "wait InnMenu/Mail", "wait 4");
        Assert.False(MainTopPanel.Instance.LockButtons);
        Assert.Empty(Monsters);
    }
}

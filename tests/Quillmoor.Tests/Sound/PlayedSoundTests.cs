/*
 * Plays the game and compares the music, effects and volumes caught by the recorder with what each
 * moment should sound like. Start brings the client to the title with its sounds loaded; a test
 * then enters the inn, causes an event and reads the recorder. Reading the effects also empties
 * them, so each reading covers the time since the one before, and a bare call discards what came
 * earlier. Voices is a running list that tests clear themselves when they count over a stretch of
 * time.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.SoundTests;

/// <summary>What a player hears.</summary>
public sealed class PlayedSoundTests : IDisposable
{
    private readonly PlayedGame game = new();
    private readonly SoundRecorder recorder = new();

    public void Dispose()
    {
        recorder.Dispose();
        game.Dispose();
    }

    [Fact]
    public void TheTitleThenTheInnPlayTheirMusicAndTheSwitchesSilenceThemForGood()
    {
        game.AllowDrift();
        Start();
        Assert.Equal([("BGM_Title_01", .6f)], SoundRecorder.Music);
        EnterAsGuest("Marla");
        Assert.Equal([("BGM_Inn_01", .6f)], SoundRecorder.Music);
        Assert.Equal(["Click", "Popup", "PopupClose"], recorder.Effects().Distinct().Order());

        // 10 gold gives the small coin sound and 11 the larger one, so the limit lies between
        // them. The 500 in the middle is silent because no sound was asked for.
        AccountProcedure.IncreaseGold(10, needSoundExplicitly: true);
        AccountProcedure.IncreaseGold(500, needSoundExplicitly: false);
        AccountProcedure.IncreaseGold(11, needSoundExplicitly: true);
        Assert.Equal(["Coin1", "Coin10"], recorder.Effects());
        AccountProcedure.IncreaseGem(5);
        AccountProcedure.Pay(CostType.Gem, 2);
        AccountProcedure.Pay(CostType.Stamina, 2);
        // Three calls but two sounds: paying with stamina adds none. Likewise below, a gain of 0
        // stamina is not heard beside the tokens.
        Assert.Equal(["Gems", "Payment"], recorder.Effects());
        AccountProcedure.IncreaseMileage(5);
        AccountProcedure.IncreaseStamina(0);
        Assert.Equal(["Tokens"], recorder.Effects());

        OpenSettings();
        Play("wait 0.5", "tap Music/Off", "wait 0.1");
        Assert.Empty(SoundRecorder.Music);
        Assert.Equal(["Popup", "Click"], recorder.Effects());
        Play("tap Music/On", "tap Sounds/Off", "wait 0.1");
        Assert.Equal([("BGM_Inn_01", .6f)], SoundRecorder.Music);
        // Two taps but one click, since the second tap switches the sounds off.
        Assert.Equal(["Click"], recorder.Effects());

        Play("tap Music/Off", "tap UiWinSettingPopup/Close", "wait 0.5");
        AccountProcedure.IncreaseGold(5, needSoundExplicitly: true);
        Game.GlobalEffectSoundManager.PlayLevelUpSound();
        Assert.Empty(recorder.Effects());

        game.StartOn("device");
        // The switches outlast the restart: the title's one voice exists but has no volume, and
        // the same must hold after entering the inn.
        Assert.Equal(0, Assert.Single(SoundRecorder.Voices).Volume);
        Play("wait Touch 60", "tap Start", "wait 1");
        Assert.All(SoundRecorder.Voices, voice => Assert.Equal(0, voice.Volume));
    }

    [Fact]
    public void SeveralLevelsAtOnceAreOneFanfare()
    {
        game.AllowDrift();
        Start();
        EnterAsGuest("Marla");
        recorder.Effects();
        // Exactly the experience of levels 1 and 2 together, so one call lifts the account from
        // level 1 to 3.
        PlayedGame.Account.AddPlayerExp((int)(AccountProcedure.GetMaxExp(1) + AccountProcedure.GetMaxExp(2)));
        Assert.Equal(3, PlayedGame.Account.AccountLevel);
        Assert.Equal(["Inn_levelup_01"], recorder.Effects());

        // Those of a victory's result and of the level that it brings, once its window is open, would clash.
        Play("wait 5");
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        Play("wait 0.2");
        PlayedGame.Account.AddPlayerExp((int)AccountProcedure.GetMaxExp(3));
        Play("wait 0.1");
        // Keeps the audible single-channel voices and then just the two sounds in question. The
        // result's sound began 0.3 seconds earlier and must have given way to the fanfare.
        Assert.Equal(["Inn_levelup_01"], SoundRecorder.Voices.Where(voice => voice is { IsPlaying: true, Clip.Channels: 1, Volume: > 0 })
            .Select(voice => voice.Clip.Name).Intersect(["Inn_levelup_01", "ResultPopup"]));
        Play("wait 8");
        Assert.Equal([("BGM_Inn_01", .6f)], SoundRecorder.Music);
    }

    [Fact]
    public void AJobIsHeardWhenItBeginsAndWhenItIsDone()
    {
        Start();
        EnterAs("mid");
        BedManager beds = Game.BedManager;
        HeroData tired = Game.PlayerData.HeroManager.AllHiredHeroes.First(hero => hero.OwnerPartyID == 0);
        // A bed without a user; with none free this is -1 and the test cannot go on.
        int free = beds.GetBedStates().FindIndex(bed => bed.User is null);
        recorder.Effects();
        beds.RequestForUsingBed(free, tired.InstanceID, successCallback: null);
        Until(() => beds.GetBedStates()[free].User is not null);
        // Sorted because the order in which the two sounds start does not matter here.
        Assert.Equal(["JobStart", "Payment"], recorder.Effects().Order());

        Play("wait 1", "skip 1d", "wait 1");
        Assert.Contains("JobDone", recorder.Effects());
    }

    [Fact]
    public void TheEndlessDungeonHasItsOwnMusicWhileItIsPlayedAndSeen()
    {
        const string endless = "BGM_Mimic_01";
        Start();
        EnterAs("mid");
        EmptyTheInn();
        Play("enter MimicCellar_01");
        Until(() => PlayedRun.IsInBattle);
        AssertHeard(endless);
        // Dragging the panel moves the view to the inn while the fight goes on, so the music
        // follows what is seen and not just what is played.
        Play("drag BaseUIPanel 500 0");
        AssertHeard("BGM_Inn_01");
        Play("drag BaseUIPanel -500 0");
        AssertHeard(endless);
        // ToList makes a copy, so the loop is not disturbed if slaying changes the list of
        // friends.
        PlayedRun.Dungeon.AllFriendList.ToList().ForEach(PlayedRun.Slay);
        Await<UiWinPopupInfiniteDungeonResult>();
        AssertHeard("BGM_Dungeon_01");

        static void AssertHeard(string piece)
        {
            // Gives the change of music time to finish, since Single fails while two pieces are
            // still playing.
            Play("wait 1.5");
            Assert.Equal(piece, Assert.Single(SoundRecorder.Music).Name);
        }
    }

    [Fact]
    public void AGreatBlowIsHeardComing()
    {
        Start();
        EnterAs("mid");
        EmptyTheInn();
        Play("enter Cave_Easy_05");
        Until(() => PlayedRun.IsInBattle);
        // Empties the recorder, so that a wind-up found below was heard after this point.
        recorder.Effects();
        Until(() => PlayedRun.Foes.Exists(static foe => foe.actorState is HeroActorStateAttackWithWarmUp { IsWarmUpStarted: true }));
        Assert.Contains("WindUp_01", recorder.Effects());
    }

    [Fact]
    public void AnInnAtRestLetsTheEarRest()
    {
        string[] noises = ["Tankard_01", "Bundle_01", "Inn_wooddooropen_01", "Inn_wooddoorclose_01"];
        Start();
        EnterAs("mid");
        SoundRecorder.Voices.Clear();
        Play("wait 60");
        // The lower bound proves that the inn is not mute, and the upper one that a minute holds
        // no more than 35 of these noises.
        Assert.InRange(SoundRecorder.Voices.Count(voice => voice.Volume > 0 && noises.Contains(voice.Clip.Name)), 5, 35);
    }

    [Fact]
    public void TheSmithIsHeardSoftlyAtHisAnvilWhereHeIsSeen()
    {
        Start();
        EnterAs("mid");
        LevelDataManager levels = Game.PlayerData.LevelManager;
        foreach (LevelType place in (LevelType[])[LevelType.Blacksmith, LevelType.InnOwnerRoom])
        {
            MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(levels.FindLevel(place), action: null, tweenDuration: 0);
            Play("wait 2");
            // Drops strokes heard from the previous place or during the move, which would
            // otherwise count for this one.
            SoundRecorder.Voices.Clear();
            Play("wait 60");
            float[] strokes = [.. SoundRecorder.Voices.Where(voice => voice is { Clip.Name: "Anvil_01", Volume: > 0 }).Select(voice => voice.Volume)];
            // Strokes are expected exactly when the smithy is rendered, whichever room the camera
            // was sent to. Without strokes, the volume check below passes on an empty list.
            Assert.Equal(levels.FindLevel(LevelType.Blacksmith)!.Status.IsLevelRendered, strokes.Length > 0);
            Assert.All(strokes, volume => Assert.InRange(volume, .02f, .15f));
        }
    }

    private void Start()
    {
        game.StartOn("device");
        // Effects played before the sound manager has loaded could be missed, so the tests wait
        // for it here.
        Inn.Finish(UntilLoaded());
        Play("wait Touch 60", "wait 0.5");

        static IEnumerator<Wait> UntilLoaded()
        {
            yield return Wait.Until(() => UiSoundManager.Instance!.IsLoaded);
        }
    }
}

/*
 * Plays music and effects in a running game scene and checks what SoundRecorder has caught of
 * them. The tests let time pass with Frames, sixty to the second, so a number of frames stands for
 * a place in a fade or a piece. Tests of music call LoadMusic first, and tests of a single effect
 * have Source build it by name. HouseSounds and BlowSounds are made anew by the tests that need
 * them and are asked directly whether a noise may be heard.
 */
using System.Reflection;

namespace Quillmoor.Tests.SoundTests;

public sealed class SoundControlTests : GameScene
{
    private readonly SoundRecorder recorder = new();

    private static SoundControl Control => Game.SoundControl;

    private static BGMManager Music => Control.bgmManager;

    /// <summary>
    /// Half a second goes by first, so that the piece before has faded out. Assert.Single then
    /// fails both on silence and on two pieces sounding together.
    /// </summary>
    private static string Playing
    {
        get
        {
            Frames(30);
            return Assert.Single(SoundRecorder.Music).Name;
        }
    }

    public override void Dispose()
    {
        recorder.Dispose();
        base.Dispose();
    }

    [Fact]
    public void EachScreenHasItsMusicAndTheListenerGoesAlong()
    {
        LoadMusic();
        Control.OnSwipeInEnd(ScreenType.Exploration);
        Assert.Equal("BGM_Exploration_01", Playing);
        // Exploration belongs to the dungeon side: of the two level managers, only the dungeon's
        // counts as seen.
        Assert.Equal((false, true), (Control.innLevelManager.isSeen, Control.dungeonLevelManager.isSeen));

        foreach ((bool isForHonor, string piece) in new[] { (false, "BGM_Dungeon_01"), (true, "BGM_HonorDungeon_01") })
        {
            // The screen is the same in both rounds, so only this flag tells the two pieces apart,
            // and it has to be set before the swipe ends.
            Music.InitScenarioDungeonBGMType(isForHonor);
            Control.OnSwipeInEnd(ScreenType.ScenarioDungeon);
            Assert.Equal(piece, Playing);
        }

        // In the dungeon the owner of the sound control goes along to 2.5 above the base of the
        // level.
        Assert.Equal(Game.LevelActorManager.DungeonLvBase!.Position.Y + 2.5f, Control.Owner.Position.Y, 1e-3f);

        Control.OnSwipeInEnd(ScreenType.Inn);
        Assert.Equal("BGM_Inn_01", Playing);
        // The listener takes X and Y from the inn's camera but its depth from the level, so it
        // stands in the inn and not out where the camera is.
        Vector3 inside = Game.CameraManager.InnCamera.Owner.Position with { Z = Game.LevelActorManager.InnLvBase!.Position.Z };
        Assert.Equal(0, Vector3.Distance(inside, SoundListener.Current!.Owner.Position), 1e-3f);
    }

    [Fact]
    public void MusicThatIsLeftAndMetAgainAtOnceStaysAudibleAndKeepsItsPlace()
    {
        LoadMusic();
        Music.PlayBGM(BGMType.Inn);
        Frames(60);
        Music.PlayBGM(BGMType.Exploration);
        // A tenth of a second is too short for the fade to end, so both pieces are still sounding
        // when the inn's music is called back.
        Frames(6);
        Assert.Equal(2, SoundRecorder.Music.Length);
        Music.PlayBGM(BGMType.Inn);
        Frames(54);
        Assert.Equal([("BGM_Inn_01", .6f)], SoundRecorder.Music);
        // 60 + 6 + 54 frames make two seconds, so the piece ran on while it was fading. Had it
        // begun anew at its return, its time would be 0.9.
        Assert.Equal(2, SoundRecorder.Voices.Single(voice => voice.Clip.Name == "BGM_Inn_01").Time, .02f);
    }

    [Fact]
    public void MusicMakesRoomForAFanfareAndComesBack()
    {
        LoadMusic();
        GlobalEffectSoundManager sounds = Game.GlobalEffectSoundManager;
        Inn.Finish(sounds.Init());
        Music.PlayBGM(BGMType.Exploration);
        Frames(60);
        // A card's sound is no fanfare, so the music keeps its full .6.
        sounds.PlayCardSound();
        Frames(30);
        Assert.Equal([("BGM_Exploration_01", .6f)], SoundRecorder.Music);

        sounds.PlayDungeonVictorySound();
        Frames(15);
        // The music sinks almost to nothing but is not stopped, or there would be no entry left to
        // look at.
        Assert.InRange(SoundRecorder.Music[0].Volume, .01f, .1f);

        // It is back before the echo has died away, but waits for a second fanfare before it is as loud as ever.
        Frames(60);
        Assert.InRange(SoundRecorder.Music[0].Volume, .2f, .31f);
        Frames(60);
        Assert.InRange(SoundRecorder.Music[0].Volume, .25f, .31f);
        sounds.PlayResultPopUpSound();
        // The piece changes while the second fanfare sounds, so the one that goes and the one that
        // comes must both stay low.
        Music.PlayBGM(BGMType.Inn);
        Frames(18);
        Assert.All(SoundRecorder.Music, music => Assert.InRange(music.Volume, 0, .1f));
        Frames(90);
        Assert.InRange(Assert.Single(SoundRecorder.Music).Volume, .2f, .31f);
        Frames(240);
        Assert.Equal([("BGM_Inn_01", .6f)], SoundRecorder.Music);

        // An effect that is switched off is not heard, so neither the fanfare nor the fusion may
        // push the music down.
        Game.GlobalObjects.SettingHolder.SetSettingValue(SettingDataLocalStorage.SettingTypes.EffectSound, 0);
        sounds.PlayDungeonVictorySound();
        Control.UiSoundManager.Fusion.PlayMusic();
        Frames(30);
        Assert.Equal([("BGM_Inn_01", .6f)], SoundRecorder.Music);
    }

    [Fact]
    public void FewNoisesOfAHouseAreHeardAndTheNearestFirst()
    {
        HouseSounds house = new();
        // All four ask in the same moment. The first .3 gets in, the second is no nearer, .9
        // outdoes it, and .4 falls short of .9.
        Assert.Equal([true, false, true, false], new[] { .3f, .3f, .9f, .4f }.Select(nearness => house.Admit("door", nearness)));
        Frames(600);
        // After ten seconds of quiet nothing is left to compete with, so even a nearness of 0 gets
        // in.
        Assert.True(house.Admit("door", 0));
    }

    [Fact]
    public void WhoAsksSeldomIsHeardBesideManyDoors()
    {
        HouseSounds house = new();
        int doors = 0, strokes = 0;
        for (int second = 0; second < 120; second++)
        {
            if (house.Admit("door", .9f)) doors++;
            // The door asks 120 times, the work only 9 times (seconds 1, 15 and so on to 113),
            // each time just after a much nearer door. It must still get in 2 to 4 times.
            if (second % 14 == 1 && house.Admit("work", .3f)) strokes++;
            Frames(60);
        }

        Assert.InRange(strokes, 2, 4);
        Assert.InRange(doors, 12, 25);
    }

    [Fact]
    public void TheBlowsOfALongFightBecomeAMurmurAndTheNextFightIsHeardAgain()
    {
        BlowSounds blows = new();
        // The long fight follows straight on the short one, and its last three heard blows show
        // how low the loudness has sunk.
        float[] first = HeardIn(5), late = HeardIn(60)[^3..];
        Assert.Equal((1, 1), (first.Min(), first.Max()));
        Assert.InRange(late.Max(), .1f, .5f);
        // Blows do not only get quieter, they also get fewer: five more seconds let through at
        // most two thirds of what the first five did.
        Assert.InRange(HeardIn(5).Length, 2, first.Length * 2 / 3);
        // A minute without blows brings back the full loudness.
        Frames(60 * 60);
        Assert.Equal(1, blows.LoudnessOf("sword 0", isHeavy: false));

        // Twenty blows a second, three frames apart, make up the given seconds. A loudness of 0
        // means the blow is not heard, and it is dropped.
        float[] HeardIn(int seconds) => [.. Enumerable.Range(0, seconds * 20).Select(LoudnessAfterThreeFrames).Where(loudness => loudness > 0)];

        float LoudnessAfterThreeFrames(int blow)
        {
            Frames(3);
            return blows.LoudnessOf($"sword {blow % 7}", isHeavy: false);
        }
    }

    [Fact]
    public void BlowsOfACrowdStayApartAndHeavyOnesOnlyFromTheirLike()
    {
        BlowSounds blows = new();
        // The arrow is refused because the sword has just sounded. The critical blow is measured
        // only against other heavy ones, so the first passes and the second does not.
        Assert.Equal([true, false, true, false], Heard("sword", "arrow", "critical", "critical"));
        Frames(15);
        // A quarter of a second is enough for another name but not for the same one; the sword has
        // to wait until the 45th frame below.
        Assert.Equal([false, true], Heard("sword", "arrow"));
        Frames(30);
        Assert.Equal([true], Heard("sword"));

        IEnumerable<bool> Heard(params string[] names) => names.Select(name => blows.LoudnessOf(name, isHeavy: name == "critical") > 0);
    }

    [Fact]
    public void WhatTellsThePlayerSomethingWaitsForNoCrowdButIsNoRattle()
    {
        BlowSounds blows = new();
        Assert.Equal(1, blows.LoudnessOf("sword", isHeavy: false));
        int heard = 0;
        // The loop itself steps the game, so each question falls into a frame of its own. Of 60
        // questions 5 to 7 are granted, about one in ten.
        for (int frame = 0; frame < 60; frame++, Frames(1))
            if (blows.MayTell("sword")) heard++;

        Assert.InRange(heard, 5, 7);
        // The wait holds for each name by itself, so an arrow is told although a sword has kept
        // asking until now.
        Assert.True(blows.MayTell("arrow"));
    }

    [Theory]
    [InlineData(null, "BGM_InnSummer_01")]
    [InlineData("BGM_InnSummer_01", "BGM_Inn_01")]
    public void SummerHasItsOwnMusicIfThatCame(string? missing, string heard)
    {
        // This has to be set before LoadMusic, because it is the loading that finds the summer
        // piece missing and leaves the inn its usual one.
        recorder.Missing = missing is null ? null : ResourceManager.GetAudioClipAssetName(missing);
        LoadMusic();
        Inn.SetSummer(true);
        Music.PlayBGM(BGMType.Inn);
        Assert.Equal(heard, Playing);
    }

    [Fact]
    public void EveryGlobalSoundIsItsOwnAndItsCopyIsClearedAway()
    {
        GlobalEffectSoundManager sounds = Game.GlobalEffectSoundManager;
        // Played before Init has loaded anything, this must leave no sound behind, or the count
        // below would be one too high.
        sounds.PlayRebirthSound();
        Inn.Finish(sounds.Init());
        // Counted after Init, so that whatever is added later is a copy made by playing.
        int children = Control.Owner.Children.Count;
        // Reflection takes in each new Play method by itself. They are invoked without arguments,
        // so one with a parameter would make this test throw.
        MethodInfo[] plays = [.. sounds.GetType().GetMethods().Where(method => method.Name.StartsWith("Play"))];
        foreach (MethodInfo play in plays) play.Invoke(sounds, null);
        string[] heard = recorder.Effects();
        Assert.Equal((plays.Length, plays.Length), (heard.Length, heard.Distinct().Count()));
        Assert.Equal(children + heard.Length, Control.Owner.Children.Count);

        // Effects are told from music by their single channel. The wait lasts as long as the
        // longest of them and .6 seconds more, after which the copies must be gone.
        Frames((int)((SoundRecorder.Voices.Where(voice => voice.Clip.Channels == 1).Max(voice => voice.Clip.Length) + .6f) * 60));
        Assert.Equal(children, Control.Owner.Children.Count);
    }

    [Theory]
    [InlineData("AmbPub_01", true, .3f, true)]
    [InlineData("Nobody_01", false, 1, false)]
    public void ANamedSourceIsSetUpByItsRow(string name, bool hasClip, float volume, bool loops)
    {
        EffectSoundSource source = Source(name)!;
        Assert.Equal((name, hasClip), (source.Owner.Name, source.AudioSource.Clip is not null));
        Assert.Equal((volume, loops), (source.GetVolume(), source.AudioSource.Loops));
        Assert.Null(Source("NONE"));
    }

    [Fact]
    public void ACopyThatWentWithItsParentDoesNotStopTheSweep()
    {
        EffectSoundSource step = Source("Step_01")!;
        SceneObject walker = new("Walker"), other = new("Other");
        step.PlayMusicOneShotUnder(walker);
        Hearth.SoundSource copy = step.PlayMusicOneShotUnderWithVolume(other, .5f)!;
        // The walker takes its copy along, so the sweep meets a copy that is gone and must still
        // get to the one under the other object.
        walker.DestroyNow();
        Assert.Null(step.PlayMusicOneShotUnder(walker));
        Frames(60);
        Assert.False(copy.Exists());
    }

    [Fact]
    public void SwitchedOffAnEffectMakesNoCopyAndRunsMuted()
    {
        EffectSoundSource step = Source("Step_01")!;
        Game.GlobalObjects.SettingHolder.SetSettingValue(SettingDataLocalStorage.SettingTypes.EffectSound, 0);
        Assert.Null(step.PlayMusicOneShotUnder(Control.Owner));
        // A source playing by itself differs from a copy: it starts and counts as playing, yet the
        // recorder catches no effect.
        step.PlayMusic();
        Assert.True(step.IsPlaying());
        Assert.Empty(recorder.Effects());
    }

    /// <summary>
    /// The loading has run to its end when this returns, so the first PlayBGM finds its piece.
    /// </summary>
    private static void LoadMusic() => Inn.Finish(Music.LoadBGMs(Control, Game.GlobalObjects.GameInitializer));

    /// <summary>
    /// The routine hands its result over through the container, which stays empty for a name such
    /// as NONE, and then this gives null.
    /// </summary>
    private static EffectSoundSource? Source(string name)
    {
        EffectSoundSourceContainer loaded = new();
        Inn.Finish(Control.effectSoundManager.InitEffectSoundSource(Control.Owner, name, loaded));
        return loaded.EffectSoundSource;
    }
}

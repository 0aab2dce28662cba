/*
 * Checks that the murmur of each inn floor follows the camera: loud at the nearest floor, silent
 * further off. The test moves the camera by dragging and by a direct call, flips the sound switch
 * and restarts, and repeats one assertion after each step. The recorder supplies the voices being
 * played, and a floor's loudness is the volume of the voice that plays its clip.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.SoundTests;

public sealed class FloorSoundTests : IDisposable
{
    private readonly PlayedGame game = new();
    private readonly SoundRecorder recorder = new();

    private static LevelDataManager Levels => Game.PlayerData.LevelManager;

    /// <summary>
    /// The nearest floor by height alone, measured from the camera to a point 3.75 above the
    /// floor's base.
    /// </summary>
    private static LevelData FloorBeforeCamera => Floors().MinBy(floor =>
        MathF.Abs(Game.CameraManager.InnCamera.Owner.Position.Y - (floor.LvRendering!.Owner.Position.Y + 3.75f)))!;

    public void Dispose()
    {
        recorder.Dispose();
        game.Dispose();
    }

    [Fact]
    public void FloorsAreHeardAsTheCameraPassesUnlessTheyAreSwitchedOff()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
        LevelData first = FloorBeforeCamera;
        AssertOnlyFloorsNearTheCameraAreHeard();

        float before = Loudness(first);
        Play("drag Finger 0 -300", "wait 3");
        Assert.NotSame(first, FloorBeforeCamera);
        Assert.True(Loudness(first) < before);
        AssertOnlyFloorsNearTheCameraAreHeard();

        // Brings the camera back to the first floor in half a second; the wait that follows
        // outlasts the movement.
        MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(first, null, snapY: true, yOffset: 0, tweenDuration: .5f);
        Play("wait 1");
        AssertOnlyFloorsNearTheCameraAreHeard();

        OpenSettings();
        Play("tap Sounds/Off", "wait 0.1");
        Assert.All(Floors(), floor => Assert.Equal(0, Loudness(floor)));
        Play("tap Sounds/On", "wait 0.1");
        AssertOnlyFloorsNearTheCameraAreHeard();

        game.StartOn("device");
        EnterAgain();
        Play("wait 1");
        AssertOnlyFloorsNearTheCameraAreHeard();
        Assert.Empty(game.Faults);
    }

    private static IEnumerable<LevelData> Floors() => Levels.FindLevels(LevelActorGroupType.Inn).Where(level => !level.IsDecoLevel);

    /// <summary>What the loudspeaker gets of a floor's murmur.</summary>
    private static float Loudness(LevelData floor)
    {
        SoundClip? murmur = floor.LvRendering!.Owner.FindObject(floor.Spec.SoundMain)!.Get<Hearth.SoundSource>()!.Clip;
        // Fails unless exactly one voice is playing the clip, so a murmur that stopped or was
        // started twice is caught here too.
        return Assert.Single(SoundRecorder.Voices, voice => voice.IsPlaying && voice.Clip == murmur).Volume;
    }

    private static void AssertOnlyFloorsNearTheCameraAreHeard()
    {
        LevelData nearest = FloorBeforeCamera;
        Assert.Same(nearest, Floors().MaxBy(Loudness));
        Assert.InRange(Loudness(nearest), .1f, .5f);
        // With floor 2 nearest, floors 0 and 4 must be silent. Floors 1 and 3 may be heard, but no
        // louder than floor 2.
        Assert.All(Floors().Where(floor => Math.Abs(floor.Floor - nearest.Floor) > 1), floor => Assert.Equal(0, Loudness(floor)));
    }
}

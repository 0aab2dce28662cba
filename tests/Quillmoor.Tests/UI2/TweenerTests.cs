/*
 * Runs the card turn, the ready mark, the sprite spinner and the icon's press state in a
 * GameScene. A test puts its object into the scene, starts it and lets frames pass. What is heard
 * or seen is then compared with numbers that follow from the given durations.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class TweenerTests : GameScene
{
    [Fact]
    public void ACardTurnsOverUnlessItIsShakenFirst()
    {
        YawFlipTweenHelper card = Put(new("Card") { new YawFlipTweenHelper() }).Get<YawFlipTweenHelper>()!;
        List<(string What, double Seconds, float Width)> heard = [];
        double start = GameTime.Now;
        // The wait of .5 comes first and each half of the turn takes .2, so the edge is due at .7
        // with no width and the end at .9 with full width.
        card.FlipUpdateFrom(.2f, .5f, _ => Note("edge"), _ => Note("turned"));
        Frames(60);
        Assert.Equal([("edge", .7, 0), ("turned", .9, 1)], heard);

        heard.Clear();
        card.FlipUpdateFrom(.2f, 0, _ => Note("edge"), null);
        Frames(6);
        start = GameTime.Now;
        card.Shake(() => Note("shaken"));
        List<float> angles = [];
        for (int i = 0; i < 60; i++)
        {
            Frames();
            // Brings the angles into -180 to 180, so that 330 counts as -30.
            angles.Add(MathF.Round(MathF.IEEERemainder(card.Owner.LocalAngles.Z, 360)));
        }

        Assert.Equal([("shaken", .7, 1)], heard);
        Assert.Equal((-30, 30, 0), (angles.Min(), angles.Max(), angles[^1]));

        void Note(string what) => heard.Add((what, Math.Round(GameTime.Now - start, 2), card.Owner.LocalScale.X));
    }

    [Fact]
    public void AMarkBobsAboveTheSamePlaceHoweverOftenItIsShown()
    {
        // The bobbing must go on although game time stands still.
        GameTime.Scale = 0;
        Put(Kit.ReadyMark("Ready").Into(out ReadyMarkTweener mark));
        mark.Show();
        Frames(8);
        // Shown again on its way: if the bobbing took its start from the present height, the range
        // would no longer be 0 to 8.
        mark.Show();
        Frames(45);
        List<float> heights = [];
        for (int i = 0; i < 45; i++)
        {
            Frames();
            heights.Add(MathF.Round(mark.ReadyText.LocalPosition.Y));
        }

        Assert.Equal((0, 8), (heights.Min(), heights.Max()));
    }

    [Fact]
    public void ASpriteSpinsAroundItsAxis()
    {
        SceneObject wheel = Put(Kit.Picture("Wheel").Into(out Sprite sprite)
            .With(new UiSpriteAutoRotator { TargetSprite = sprite, SecondsInRotation = 4 }), frames: 60);
        // Sixty frames are one second, a quarter of the 4 seconds, hence 90 degrees.
        Assert.True(Vector3.Distance(new(0, 0, 90), wheel.LocalAngles) < .1f, $"{wheel.LocalAngles}");
    }

    [Fact]
    public void AnIconThatIsHiddenUnderTheFingerComesBackUnpressed()
    {
        ClickOnDragViewHandler icon = Put(new("Icon") { new ClickOnDragViewHandler() }).Get<ClickOnDragViewHandler>()!;
        int clicks = 0;
        icon.OnClickedEvent += (_, _) => clicks++;
        icon.OnPress(true);
        // No release follows the press, so hiding alone has to end it.
        icon.Owner.Active = false;
        Frames(30);
        icon.Owner.Active = true;
        Frames();
        Assert.Equal(0, clicks);
    }
}

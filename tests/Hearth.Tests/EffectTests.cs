/*
 * Checks how long an effect lives and where it is drawn. A frame lasts 1/60 s, so frame counts
 * stand for times, and the dot's height and alpha give away its time and strength. InWorld reads
 * the sprites the camera sees, while Picture reads the interface; an effect must turn up in just
 * one of them.
 */
namespace Hearth.Tests;

public sealed class EffectTests : InterfaceTest
{
    /// <summary>One sprite that rises with its time and fades with its strength.</summary>
    internal sealed record Dot(float Length, bool Loops) : EffectRecipe("Dot", Length, Loops)
    {
        public override void Draw(float time, float strength, EffectCanvas canvas) =>
            canvas.Sprite(new(0, time, 0), 4, EffectCells.Dot, Color.White.WithAlpha(strength));
    }

    /// <summary>
    /// The base constructors have already emptied the scene, so the camera survives into the test.
    /// InWorld needs it, as it reads the first view.
    /// </summary>
    public EffectTests() => new SceneObject("Eye", 0, 0, -10).Add(new Camera { Target = new(8, 8) });

    private EffectSprite[] InWorld()
    {
        Loop.Draw();
        return Screen.Views[0].Effects.Sprites.ToArray();
    }

    [Fact]
    public void AStoppedLoopIsAliveUntilItHasFaded()
    {
        Effect effect = new() { Recipe = new Dot(.2f, true), Tint = new(1, 0, 0), EndsWithObject = true };
        SceneObject home = new("Fire", 3, 0) { effect };
        Frames(18);
        // 18 frames are .3 s; in a loop of .2 s that is .1 s into the second round, hence the
        // height .1.
        Assert.True(Vector3.Distance(new(3, .1f, 0), Assert.Single(InWorld()).At) < 1e-4f);

        effect.Stop();
        Frames(15);
        Assert.True(effect.IsAlive);
        // After .25 s half the strength is left, so fading takes .5 s. The 16 frames that follow
        // bring it to 31, just past that, and the object ends with its effect.
        Assert.True(Vector4.Distance(new(1, 0, 0, .5f), Assert.Single(InWorld()).Color.Vector) < 1e-4f);
        Frames(16);
        Assert.False(home.Exists());
    }

    [Fact]
    public void WhatRunsOnceEndsWithItsTimeOrWhenCleared()
    {
        Effect effect = new() { Recipe = new Dot(.1f, false) };
        new SceneObject("Hit").Add(effect);
        // The length of .1 s is 6 frames: alive after 5, gone after 7.
        Frames(5);
        Assert.True(effect.IsAlive);
        Frames(2);
        Assert.Empty(InWorld());

        effect.Play();
        Assert.Single(InWorld());
        effect.Clear();
        Assert.Empty(InWorld());
    }

    [Fact]
    public void AnEffectStandsBetweenWidgetsForAsLongAsItHangsInTheInterface()
    {
        SceneObject spark = new("Spark") { new Effect { Recipe = new Dot(1, true), Depth = 1 } };
        Build(new("Window") { Target("front", size: 30, depth: 2), Target("back", size: 20), spark });
        Assert.Equal([20, 8, 30], Picture().Select(area => area.Z - area.X));
        Assert.Empty(InWorld());

        // With no parent the effect leaves the interface and is drawn by the camera instead.
        spark.SetParent(null, Keep.Local);
        Assert.Equal(2, Picture().Count);
        Assert.Single(InWorld());
    }
}

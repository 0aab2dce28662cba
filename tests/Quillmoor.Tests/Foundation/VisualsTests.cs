/*
 * Checks animations, flying effects, delayed play, a generator and a billboard by letting the
 * scene run for a number of frames. Each test builds its objects, advances them with Frames and
 * compares places, colours or existence. Expected values assume 60 frames a second, so a changed
 * frame rate would shift them.
 */
namespace Quillmoor.Tests.FoundationTests;

public sealed class VisualsTests : GameScene
{
    [Fact]
    public void AnimationsEndExactlyAndOnceAlsoBehindOneWhoseTargetIsGone()
    {
        SceneObject gone = new("Gone"), thing = new("Thing", 1, 0);
        Sprite sprite = thing.Add<Sprite>();
        List<string> done = [];
        AdvanceAnimator.To(gone, "localScale", Vector3.Zero, .1f, Ease.Linear, () => done.Add("gone"));
        AdvanceAnimator.To(sprite, "color", Color.Clear, 0, Ease.InQuad, () => done.Add("color"));
        AdvanceAnimator.To(thing, "localScale", new Vector3(3), .001f, Ease.Linear, () => done.Add("scale"));
        AdvanceAnimator.MoveFrom(thing, new(10, 0, 0), 1);
        // Its target is destroyed before the first frame. That animation must end without calling
        // back and without stopping those queued behind it.
        gone.DestroyNow();
        Frames();
        Assert.Equal((Color.Clear, new Vector3(3)), (sprite.Color, thing.LocalScale));
        Frames(29);
        // The move starts 10 beyond the resting place, at x 11. After 30 of 60 frames it is
        // halfway to 1, at 6.
        Assert.Equal(6, thing.LocalPosition.X, 1e-3f);
        Frames(31);
        Assert.Equal(1, thing.LocalPosition.X);
        Assert.Equal(["color", "scale"], done);
        // A scale is a vector, so a single float is refused when the animation is made.
        Assert.Throws<ArgumentException>(() => AdvanceAnimator.To(thing, "localScale", 1f, 1, Ease.Linear));
    }

    [Theory]
    [InlineData(.025f)]
    [InlineData(.4f)]
    public void AnEffectFliesAnArcAndIsGivenBackToItsParent(float seconds)
    {
        SceneObject parent = new("Parent", 5, 0), effect = new("Effect", parent) { LocalPosition = new(0, 1, 0) };
        // The effect starts in world space at x 5, where its parent stands, and bulges to about z
        // 6 on its way to 13. Even the flight of .025 seconds, one and a half frames, must show
        // that width.
        ObjectCurveCarrier.EffectCurve(effect, new(5, 1, 0), new(13, 1, 0), seconds, assistance: Vector3.UnitY);
        float widest = 0;
        for (int i = 0; i < 60; i++)
        {
            Frames();
            widest = MathF.Max(widest, effect.Position.Z);
        }

        Assert.Equal(6, widest, .25f);
        Assert.Equal(0, Vector3.Distance(new(13, 1, 0), effect.Position), 1e-3f);
        Assert.Equal([effect], parent.Children);
    }

    [Fact]
    public void ADelayedEffectWaitsPlaysAndTakesItsObjectAlong()
    {
        Effect spark = new() { Recipe = new Nothing() };
        SceneObject thing = Scene.Build(() => new("Thing") { new DelayPlay { DelayTime = .5f }, new SceneObject("Spark") { spark } });
        Frames(25);
        // The delay of .5 seconds is 30 frames, so the spark is still off at 25. The destroyer,
        // added at 35, has to leave the thing alone until 80 and remove it by 100.
        Assert.False(spark.IsAlive);
        Frames(10);
        thing.Add(new ParticleSelfDestroyer { TargetParticle = spark });
        Frames(45);
        Assert.True(thing.Exists());
        Frames(20);
        Assert.False(thing.Exists());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void AGeneratorScattersAsManyAsItIsTold(int count)
    {
        SceneObject meteor = new("Meteor") { Active = false };
        new SceneObject("Rain", 10, 20).Add(new prefabGenerator { meteo = meteor, spawnCount = count, range = new(2, 0, 2) });
        Frames(200);
        SceneObject[] copies = [.. Scene.Roots.Where(thing => thing is { Name: "Meteor(Clone)", Active: true })];
        // Counting distinct places also fails when copies land on top of each other.
        Assert.Equal(count, copies.DistinctBy(copy => copy.Position).Count());
        Assert.All(copies, copy => Assert.True(copy.Position is { X: >= 8 and <= 12, Y: 20, Z: >= -2 and <= 2 }));
    }

    [Fact]
    public void ABillboardTurnsItsFrontToTheCamera()
    {
        SceneObject board = new("Board", 7, 3) { new UpBillboard() };
        Frames(5);
        // The angle is taken to the direction from camera to board, so a board that faces the
        // camera has its Forward pointing away from it.
        Assert.Equal(0, Maths.AngleBetween(board.Forward, board.Position - Game.CameraManager.InnCamera.Owner.Position), .1f);
    }

    private sealed record Nothing() : EffectRecipe("Nothing", 1)
    {
        public override void Draw(float time, float strength, EffectCanvas canvas) { }
    }
}

/*
 * Takes a small component from template to tap to removal: the tap starts a coroutine that swings
 * the bell and later destroys it.
 */
namespace Hearth.Tests;

/// <summary>The example of the page on the engine.</summary>
public sealed class BellTests : InterfaceTest
{
    public sealed class Bell : SceneComponent, IHearsTap
    {
        public void OnTap() => Run(Ring());

        private IEnumerator<Wait> Ring()
        {
            Tween.Scale(Owner, new(1.2f), .1f, Clock.Real).Repeat(Loops.Swing, 2);
            // The swing takes .1 seconds each way, so it is over well before the bell goes.
            yield return Wait.Seconds(1);
            Owner.Destroy();
        }
    }

    [Fact]
    public void ATappedBellSwingsAndGoes()
    {
        Atlases.Add(new("Kit", name => name == "bell" ? new(new(Page, 0, 0, 10, 10), 0) : null));
        Templates.Register("Bell", () => new SceneObject("Bell") { new Sprite { Atlas = "Kit", SpriteName = "bell" }, new TouchBox(), new Bell() });
        SceneObject bell = Templates.Create("Bell", Root)!;
        Tap(0, 0);
        // Four frames of a sixtieth are about .067 seconds, still on the way up. With the next 60
        // the full second has passed.
        Frames(4);
        Assert.InRange(bell.LocalScale.X, 1.05f, 1.2f);
        Frames(60);
        Assert.False(bell.Exists());
    }
}

/*
 * Times Loop.Step in two scenes, one of many simple objects and one of walking bodies, each
 * against a local function that does like sums on arrays. Each method builds its scene before it
 * measures, and Run resets the loop after each, so that the first scene isn't stepped along with
 * the second. Allocations are measured after the timed rounds, on a scene that has been stepped
 * many times.
 */
using Quillmoor.Workbench.Gallery;

namespace Quillmoor.Bench;

/// <summary>Frames without a window, beside plain loops that do the same sums.</summary>
public static class SteppingBench
{
    private const int Objects = 1000, Walkers = 40, FramesAMinute = 3600;

    private sealed class Counter : SceneComponent
    {
        public int Count;

        public IEnumerator<Wait> CountForEver()
        {
            // The increment runs on resuming: the first MoveNext only yields, and each later one
            // adds one and yields again.
            for (; ; Count++) yield return Wait.Frame;
        }

        protected override void EachFrame() => Count++;
    }

    public static void Run()
    {
        ManyObjects();
        Loop.Reset();
        AMinuteOfWalking();
        Loop.Reset();
    }

    private static void ManyObjects()
    {
        List<(Counter Counter, IEnumerator<Wait> Task)> bare = [];
        Vector3[] places = new Vector3[Objects];
        for (int i = 0; i < Objects; i++)
        {
            Counter counter = new SceneObject("Thing").Add<Counter>(), plain = new();
            counter.Run(counter.CountForEver());
            Tween.Move(counter.Owner, Vector3.One, 1, Clock.Game).Repeat(Loops.Swing);
            bare.Add((plain, plain.CountForEver()));
        }

        Measure.Budget("a step of 1,000 objects with a component, a task and a tween", Loop.Step, StepBare, atMost: 2, rounds: 4000);
        Measure.Allocations("a warm step of that", Loop.Step);

        void StepBare()
        {
            for (int i = 0; i < Objects; i++)
            {
                bare[i].Task.MoveNext();
                // The remainder is taken before the division, so a count of 90 gives 30 / 60f =
                // .5. The task has raised the same counter just before.
                places[i] = Vector3.Lerp(default, Vector3.One, Easing.At(Ease.OutQuad, ++bare[i].Counter.Count % 60 / 60f));
            }
        }
    }

    private static void AMinuteOfWalking()
    {
        CrowdedInn.Invite(Walkers);
        (Vector3 Place, Quaternion Turn, int Way)[] bare =
            [.. Scene.FindAll<Stroller>().Select(one => (one.Owner.Position, one.Owner.Rotation, one.Way))];
        Measure.Budget("60 game seconds of 40 walking bodies", () => AMinuteOf(Loop.Step), () => AMinuteOf(WalkBare), atMost: 1000, rounds: 6);
        Measure.Allocations("a warm step of that", Loop.Step);

        void WalkBare()
        {
            // By reference, so that the changes stay in the array.
            foreach (ref (Vector3 Place, Quaternion Turn, int Way) one in bare.AsSpan())
            {
                // The product exceeds Reach just for a walker that is outside and still heading
                // outward, on either side. Once Way has flipped it is negative, so the walker
                // doesn't flip again on its way back.
                if (one.Place.X * one.Way > Stroller.Reach) one.Way = -one.Way;
                one.Place.X += one.Way * Stroller.Speed * GameTime.Step;
                one.Turn = Maths.Rotation(new(0, 180 - one.Way * 54, 0));
            }
        }

        static void AMinuteOf(Action step)
        {
            for (int i = 0; i < FramesAMinute; i++) step();
        }
    }
}

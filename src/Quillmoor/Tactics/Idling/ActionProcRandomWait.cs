/*
 * A wait whose length is drawn once, on construction: 2 and 5 give between 2 and 5 seconds.
 */
namespace Quillmoor;

public sealed class ActionProcRandomWait(float waitInS0, float waitInS1)
    : ActionProcWait(waitInS0 + (waitInS1 - waitInS0) * (float)Game.RandomGenerator.NextDouble())
{
    protected override string StatusLine(TacticsContext context) => $"RandomWait:{WaitInS:0.0}s";
}

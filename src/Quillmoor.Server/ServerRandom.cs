namespace Quillmoor.Server;

/// <summary>The chance of a server. What is drawn for a rehearsal is not missing afterwards, so a seed repeats a play with or without one.</summary>
internal sealed class ServerRandom : Random
{
    private readonly Random source;
    private Random drawn;

    public ServerRandom(Random source) => drawn = this.source = source;

    public void BeginRehearsal() => drawn = new Random(0);

    public void EndRehearsal() => drawn = source;

    public override int Next() => drawn.Next();

    public override int Next(int maxValue) => drawn.Next(maxValue);

    public override int Next(int minValue, int maxValue) => drawn.Next(minValue, maxValue);

    public override long NextInt64() => drawn.NextInt64();

    public override long NextInt64(long maxValue) => drawn.NextInt64(maxValue);

    public override long NextInt64(long minValue, long maxValue) => drawn.NextInt64(minValue, maxValue);

    public override float NextSingle() => drawn.NextSingle();

    public override double NextDouble() => drawn.NextDouble();

    public override void NextBytes(byte[] buffer) => drawn.NextBytes(buffer);

    public override void NextBytes(Span<byte> buffer) => drawn.NextBytes(buffer);
}

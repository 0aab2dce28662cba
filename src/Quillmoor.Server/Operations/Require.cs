using System.Diagnostics.CodeAnalysis;

namespace Quillmoor.Server.Operations;

/// <summary>Refuses a request in one line. Without a named failure it is one that an honest client never meets.</summary>
internal static class Require
{
    private const ServerFailureType Malformed = ServerFailureType.Packet_WrongPacket;

    public static void That([DoesNotReturnIf(false)] bool holds, ServerFailureType failure = Malformed)
    {
        if (!holds) throw new GameServerException(failure);
    }

    public static T Present<T>([NotNull] T? value, ServerFailureType failure = Malformed) where T : class =>
        value ?? throw new GameServerException(failure);

    public static int InRange(int value, int least, int most, ServerFailureType failure = Malformed)
    {
        That(value >= least && value <= most, failure);
        return value;
    }

    /// <summary>So many values, none of them twice.</summary>
    public static List<T> Distinct<T>(IEnumerable<T>? values, int least, int most, ServerFailureType failure = Malformed)
    {
        List<T> list = [.. Present(values, failure)];
        InRange(list.Count, least, most, failure);
        That(list.ToHashSet().Count == list.Count, failure);
        return list;
    }
}

using ChatServer.Definitions;

namespace Quillmoor.Server.Chat;

/// <summary>The recent lines of one channel, as they are saved.</summary>
internal sealed class ChatHistory
{
    private const int MostLines = 30;

    /// <summary>How many lines the channel has ever had.</summary>
    public long Total;

    public List<ReceiveMessagePacket> Lines = [];

    public void Add(ReceiveMessagePacket line)
    {
        Total++;
        Lines.Add(line);
        if (Lines.Count > MostLines) Lines.RemoveAt(0);
    }

    /// <summary>What has come since the total was that, and has not expired.</summary>
    public IEnumerable<ReceiveMessagePacket> Since(long total, UTCDateTime now) =>
        Lines.TakeLast((int)Math.Min(Total - total, MostLines)).Where(line => now - line.WriteTime < ChatMessages.Lifetime);
}

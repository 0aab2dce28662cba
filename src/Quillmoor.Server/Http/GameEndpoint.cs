/*
 * Carries game requests between HTTP and the RequestDesk. Handle reads the whole body as text,
 * passes it on with the path and the numbers from the headers, and writes back the Answer it gets.
 * Failures travel in headers beside the body, and the time taken is reported once the reply is
 * written.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text;
using Microsoft.AspNetCore.Http;
using static Orvane.Network.API.Definitions.SharedConstant;

namespace Quillmoor.Server.Http;

/// <summary>Game requests as HTTP: a text in, a text out, the rest in headers.</summary>
internal sealed class GameEndpoint(Realm realm)
{
    private readonly RequestDesk desk = new(realm);

    public async Task Handle(HttpContext http)
    {
        if (!HttpMethods.IsPost(http.Request.Method))
        {
            http.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        long begun = Stopwatch.GetTimestamp();
        using StreamReader reader = new(http.Request.Body, Encoding.UTF8);
        string body = await reader.ReadToEndAsync(http.RequestAborted);
        // Sent back unchanged in the reply's headers, or as -1 if it could not be read.
        int packetIndex = Number(http.Request.Headers[ServerHeaderName_PacketIndex]);
        Answer answer = desk.Handle(http.Request.Path.Value!, http.Request.Headers[ServerHeaderName_AccountID].ToString(),
            Number(http.Request.Headers[ServerHeaderName_SessionIndex]), packetIndex, body);

        byte[] reply = Encoding.UTF8.GetBytes(answer.Body);
        http.Response.StatusCode = answer.Status;
        http.Response.ContentType = "application/json; charset=UTF-8";
        // Counts bytes, not characters: "é" is one character but two bytes in UTF-8.
        http.Response.ContentLength = reply.Length;
        http.Response.Headers[ServerHeaderName_Time] = realm.Clock.HeaderText;
        http.Response.Headers[ServerHeaderName_PacketIndex] = packetIndex.ToString(CultureInfo.InvariantCulture);
        if (answer.Failure is { } failure)
        {
            http.Response.Headers[ServerFailureTypeHeaderName] = failure.ToString();
            http.Response.Headers[ServerFailureIDHeaderName] = answer.FailureId.ToString(CultureInfo.InvariantCulture);
        }
        await http.Response.Body.WriteAsync(reply, http.RequestAborted);
        // Covers reading, handling and writing. A request that is not a POST, or is aborted on the
        // way, is not reported.
        realm.Options.Answered?.Invoke(Stopwatch.GetElapsedTime(begun));
    }

    /// <summary>
    /// A missing or unreadable header gives -1 instead of an error, and the desk decides what to do
    /// with it.
    /// </summary>
    private static int Number(string? header) =>
        int.TryParse(header, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : -1;
}

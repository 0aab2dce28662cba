/*
 * Closes another process's window from outside, by way of xdotool and libX11. Press finds the
 * window by process id, waits, marks it as minimised if asked, and then posts the close request as
 * a raw X event. It reads DISPLAY from the test's own environment, so that must already name the
 * screen on which the program runs.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Playthrough;

/// <summary>The button of a window's frame. A virtual screen draws no frames, so this sends the message that the button would.</summary>
internal static partial class CloseButton
{
    private const string Library = "libX11.so.6";
    /// <summary>
    /// Xlib reads an event as a union padded to 24 longs, so a shorter array would be read past its
    /// end.
    /// </summary>
    private const int ClientMessage = 33, EventWords = 24, Minimised = 3;

    /// <param name="milliseconds">After the program has shown its window, and again after that was minimised.</param>
    public static void Press(Process program, int milliseconds, bool isMinimised = false)
    {
        // With --sync, xdotool waits until a window matches, so the ReadLine below blocks until
        // the program shows one.
        string[] search = ["search", "--sync", "--onlyvisible", "--pid", program.Id.ToString(CultureInfo.InvariantCulture)];
        using Process finder = Process.Start(new ProcessStartInfo("xdotool", search) { RedirectStandardOutput = true })!;
        nint window = nint.Parse(finder.StandardOutput.ReadLine()!, CultureInfo.InvariantCulture);
        Thread.Sleep(milliseconds);
        nint display = XOpenDisplay(Environment.GetEnvironmentVariable("DISPLAY"));
        if (isMinimised)
        {
            nint state = XInternAtom(display, "WM_STATE", 0);
            // Xlib takes 32-bit property data as C longs, hence the nint values.
            _ = XChangeProperty(display, window, state, state, 32, 0, [Minimised, 0], 2);
            // Requests are buffered. Without the flush the change might not leave before the
            // sleep.
            _ = XFlush(display);
            Thread.Sleep(milliseconds);
        }

        // Laid out as a 64-bit XClientMessageEvent, one word per field: type, window, message
        // type, format, then the first data word. Words 1 to 3 stay zero.
        nint[] message = new nint[EventWords];
        message[0] = ClientMessage;
        message[4] = window;
        message[5] = XInternAtom(display, "WM_PROTOCOLS", 0);
        message[6] = 32;
        message[7] = XInternAtom(display, "WM_DELETE_WINDOW", 0);
        Assert.NotEqual(0, XSendEvent(display, window, 0, 0, message));
        // Closing the connection also sends what is still buffered, including the event.
        _ = XCloseDisplay(display);
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfKnown);

    [LibraryImport(Library)]
    private static partial int XChangeProperty(nint display, nint window, nint name, nint type, int bits, int mode, [In] nint[] values, int count);

    [LibraryImport(Library)]
    private static partial int XFlush(nint display);

    [LibraryImport(Library)]
    private static partial int XSendEvent(nint display, nint window, int propagates, nint mask, [In] nint[] message);

    [LibraryImport(Library)]
    private static partial int XCloseDisplay(nint display);
}

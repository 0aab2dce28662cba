using System.Text;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>The few OpenGL functions that Raylib keeps to itself, and short ways to those it shares.</summary>
internal static unsafe class Gl
{
    public const uint ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41, Framebuffer = 0x8D40;
    public const uint ColorAttachment = 0x8CE0, DepthAttachment = 0x8D00, Rgba8 = 0x8058, Depth24 = 0x81A6, ColorBit = 0x4000, DepthBit = 0x100;
    public const int FrontFaces = 0, BackFaces = 1;
    private const uint CommandsComplete = 0x9117, TimeoutExpired = 0x911B, Nearest = 0x2600, RendererName = 0x1F01;
    private const uint MaxTextureSize = 0xD33, DedicatedKilobytes = 0x9047, FreeTextureKilobytes = 0x87FC;
    private const uint Texture2D = 0xDE1, Rgba = 0x1908, Bgra = 0x80E1, Bytes = 0x1401, Less = 0x201, LessOrEqual = 0x203;

    private static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "Software", "Basic Render", "SwiftShader"];

    private static delegate* unmanaged<int, uint*, void> genRenderbuffers, deleteRenderbuffers;
    private static delegate* unmanaged<uint, uint, void> bindRenderbuffer;
    private static delegate* unmanaged<uint, int, uint, int, int, void> renderbufferStorage;
    private static delegate* unmanaged<uint, uint, uint, uint, void> framebufferRenderbuffer;
    private static delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> blitFramebuffer;
    private static delegate* unmanaged<uint, uint, nint> fenceSync;
    private static delegate* unmanaged<nint, uint, ulong, uint> clientWaitSync;
    private static delegate* unmanaged<nint, void> deleteSync;
    private static delegate* unmanaged<int, int, int, int, uint, uint, void*, void> readPixels;
    private static delegate* unmanaged<uint, int, uint, int, int, int, uint, uint, void*, void> texImage;
    private static delegate* unmanaged<void> flush;
    private static delegate* unmanaged<uint, void> depthFunc;

    /// <summary>The processor does the drawing.</summary>
    public static bool IsSoftware { get; private set; }

    public static string Renderer { get; private set; } = "";

    /// <summary>In megabytes. OpenGL has no word for it, and each maker's drivers understand one of their own or none.</summary>
    public static int Memory { get; private set; }

    public static int LargestTexture { get; private set; }

    /// <summary>Asks the driver for its functions; a window must be open.</summary>
    public static void Load()
    {
        nint library = NativeLibrary.Load(
            OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");
        string finder = OperatingSystem.IsWindows() ? "wglGetProcAddress" : "glXGetProcAddressARB";
        delegate* unmanaged<byte*, nint> ask =
            OperatingSystem.IsMacOS() ? null : (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, finder);

        nint Find(string name)
        {
            // Windows tells only of functions that are newer than its own library.
            if (NativeLibrary.TryGetExport(library, name, out nint own) || ask == null) return own;
            fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0')) return ask(text);
        }

        genRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
        deleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
        bindRenderbuffer = (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
        renderbufferStorage = (delegate* unmanaged<uint, int, uint, int, int, void>)Find("glRenderbufferStorageMultisample");
        framebufferRenderbuffer = (delegate* unmanaged<uint, uint, uint, uint, void>)Find("glFramebufferRenderbuffer");
        blitFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Find("glBlitFramebuffer");
        fenceSync = (delegate* unmanaged<uint, uint, nint>)Find("glFenceSync");
        clientWaitSync = (delegate* unmanaged<nint, uint, ulong, uint>)Find("glClientWaitSync");
        deleteSync = (delegate* unmanaged<nint, void>)Find("glDeleteSync");
        readPixels = (delegate* unmanaged<int, int, int, int, uint, uint, void*, void>)Find("glReadPixels");
        texImage = (delegate* unmanaged<uint, int, uint, int, int, int, uint, uint, void*, void>)Find("glTexImage2D");
        flush = (delegate* unmanaged<void>)Find("glFlush");
        depthFunc = (delegate* unmanaged<uint, void>)Find("glDepthFunc");
        Renderer = new(((delegate* unmanaged<uint, sbyte*>)Find("glGetString"))(RendererName));
        IsSoftware = SoftwareRenderers.Any(name => Renderer.Contains(name, StringComparison.OrdinalIgnoreCase));

        delegate* unmanaged<uint, int*, void> getIntegers = (delegate* unmanaged<uint, int*, void>)Find("glGetIntegerv");
        LargestTexture = Number(MaxTextureSize);
        Memory = Math.Max(Number(DedicatedKilobytes), Number(FreeTextureKilobytes)) / 1024;

        int Number(uint name)
        {
            int* numbers = stackalloc int[4];
            getIntegers(name, numbers);
            return numbers[0];
        }
    }

    /// <summary>An empty texture that keeps blue first: only for these does Mesa's software renderer have its fast way with rectangles.</summary>
    public static uint MakeTexture(int width, int height)
    {
        uint id = Rlgl.LoadTexture(null, 1, 1, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.EnableTexture(id);
        texImage(Texture2D, 0, Rgba, width, height, 0, Bgra, Bytes, null);
        return id;
    }

    /// <summary>Gives the framebuffer in use a buffer of its own for colour or depth.</summary>
    public static uint AttachBuffer(uint attachment, uint format, int width, int height, int samples)
    {
        uint id;
        genRenderbuffers(1, &id);
        bindRenderbuffer(Renderbuffer, id);
        renderbufferStorage(Renderbuffer, samples > 1 ? samples : 0, format, width, height);
        framebufferRenderbuffer(Framebuffer, attachment, Renderbuffer, id);
        return id;
    }

    public static void DeleteBuffer(uint id)
    {
        if (id != 0) deleteRenderbuffers(1, &id);
    }

    /// <summary>Copies between framebuffers of the same size.</summary>
    public static void Copy(uint from, uint to, int width, int height, uint what)
    {
        Rlgl.BindFramebuffer(ReadFramebuffer, from);
        Rlgl.BindFramebuffer(DrawFramebuffer, to);
        blitFramebuffer(0, 0, width, height, 0, 0, width, height, what, Nearest);
    }

    /// <summary>Copies a picture that has its top row first into the window.</summary>
    public static void CopyToWindow(uint from, int left, Letterbox to)
    {
        Rlgl.BindFramebuffer(ReadFramebuffer, from);
        Rlgl.BindFramebuffer(DrawFramebuffer, 0);
        blitFramebuffer(left, to.Height, left + to.Width, 0, to.Left, to.Bottom, to.Left + to.Width, to.Bottom + to.Height, ColorBit, Nearest);
    }

    /// <summary>Whether a face covers an earlier one in the same plane, as it usually does.</summary>
    public static void LaterFacesWin(bool win) => depthFunc(win ? LessOrEqual : Less);

    /// <summary>Lets the drawing of what was asked for so far begin.</summary>
    public static void Flush() => flush();

    /// <summary>Fills what is drawn into, and forgets its depth.</summary>
    public static void Clear(Color color)
    {
        uint bytes = color.Premultiplied;
        Rlgl.ClearColor((byte)bytes, (byte)(bytes >> 8), (byte)(bytes >> 16), (byte)(bytes >> 24));
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>Waits until everything asked for so far is drawn, calling <paramref name="meanwhile"/> every few milliseconds.</summary>
    public static void Finish(Action meanwhile)
    {
        nint fence = fenceSync(CommandsComplete, 0);
        if (fence == 0) return;
        while (clientWaitSync(fence, 1, 4_000_000) == TimeoutExpired) meanwhile();
        deleteSync(fence);
    }

    /// <summary>Reads the window, the lowest row first.</summary>
    public static byte[] Read(Letterbox part)
    {
        byte[] pixels = new byte[part.Width * part.Height * 4];
        fixed (byte* first = pixels) readPixels(part.Left, part.Bottom, part.Width, part.Height, Rgba, Bytes, first);
        return pixels;
    }

    public static void Set(int place, float value) => Rlgl.SetUniform(place, &value, (int)ShaderUniformDataType.Float, 1);

    public static void Set(int place, Vector3 value) => Rlgl.SetUniform(place, &value, (int)ShaderUniformDataType.Vec3, 1);

    public static void Set(int place, Vector4 value) => Rlgl.SetUniform(place, &value, (int)ShaderUniformDataType.Vec4, 1);

    public static void Set(int place, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Rlgl.SetUniform(place, first, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    /// <summary>For a shader that multiplies the matrix with a column.</summary>
    public static void Set(int place, in Matrix4x4 value) => Rlgl.SetUniformMatrix(place, Matrix4x4.Transpose(value));
}

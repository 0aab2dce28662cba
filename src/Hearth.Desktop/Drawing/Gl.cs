using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>The few OpenGL functions that Raylib keeps to itself, and short ways to those it shares.</summary>
internal static unsafe class Gl
{
    public const uint ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41, Framebuffer = 0x8D40;
    public const uint ColorAttachment = 0x8CE0, DepthAttachment = 0x8D00, Rgba8 = 0x8058, Depth24 = 0x81A6, ColorBit = 0x4000, DepthBit = 0x100;
    public const int FrontFaces = 0, BackFaces = 1;
    private const uint CommandsComplete = 0x9117, TimeoutExpired = 0x911B;

    private static delegate* unmanaged<int, uint*, void> genRenderbuffers, deleteRenderbuffers;
    private static delegate* unmanaged<uint, uint, void> bindRenderbuffer;
    private static delegate* unmanaged<uint, int, uint, int, int, void> renderbufferStorage;
    private static delegate* unmanaged<uint, uint, uint, uint, void> framebufferRenderbuffer;
    private static delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> blitFramebuffer;
    private static delegate* unmanaged<uint, uint, nint> fenceSync;
    private static delegate* unmanaged<nint, uint, ulong, uint> clientWaitSync;
    private static delegate* unmanaged<nint, void> deleteSync;
    private static delegate* unmanaged<int, int, int, int, uint, uint, void*, void> readPixels;

    /// <summary>Asks the driver for its functions; a window must be open.</summary>
    public static void Load()
    {
        nint library = NativeLibrary.Load(
            OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");
        string finder = OperatingSystem.IsWindows() ? "wglGetProcAddress" : "glXGetProcAddressARB";
        delegate* unmanaged<byte*, nint> ask = OperatingSystem.IsMacOS() ? null : (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, finder);

        nint Find(string name)
        {
            if (ask == null) return NativeLibrary.GetExport(library, name);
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
        blitFramebuffer(0, 0, width, height, 0, 0, width, height, what, 0x2600);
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
        fixed (byte* first = pixels) readPixels(part.Left, part.Bottom, part.Width, part.Height, 0x1908, 0x1401, first);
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

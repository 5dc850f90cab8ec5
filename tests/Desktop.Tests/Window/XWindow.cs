/*
 * Reaches the window of another process through Xlib. Find opens a connection of its own and
 * searches the window tree for a title; the XWindow it returns owns that connection until Dispose.
 * CountColours tells whether something has been drawn yet, and AskToClose sends the polite request
 * to quit. The other program may close its window at any moment, so failed calls are answered with
 * zero or null instead of an exception.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Desktop.Tests;

/// <summary>The window of another program on this X screen.</summary>
internal sealed unsafe partial class XWindow : IDisposable
{
    private const string Library = "libX11.so.6";
    private const int ClientMessage = 33, AllInColours = 2;

    private readonly nint display;
    private readonly nuint window;

    private XWindow(nint display, nuint window) => (this.display, this.window) = (display, window);

    /// <summary>The window with this title, as soon as there is one.</summary>
    public static XWindow? Find(string title)
    {
        // Xlib's own handler ends the whole process on a protocol error, such as asking about a
        // window that has just gone. The handler counts for the process, not for one connection.
        XSetErrorHandler(&Forgive);
        var display = XOpenDisplay(null);
        // On a hit the connection passes to the new XWindow; on a miss it is closed below, so that
        // repeated polling does not pile up connections.
        if (display != 0 && Find(display, XDefaultRootWindow(display), title) is var window and not 0) return new XWindow(display, window);
        if (display != 0) _ = XCloseDisplay(display);
        return null;
    }

    /// <summary>How many colours are to be seen along the middle of the window.</summary>
    public int CountColours()
    {
        if (XGetGeometry(display, window, out _, out _, out _, out var width, out var height, out _, out _) == 0) return 0;
        // Fetches a strip one pixel high, with all planes, at half the height. A window filled
        // with one colour therefore counts 1.
        var image = XGetImage(display, window, 0, (int)height / 2, width, 1, nuint.MaxValue, AllInColours);
        if (image == 0) return 0;
        HashSet<nuint> colours = [];
        for (var x = 0; x < width; x++) colours.Add(XGetPixel(image, x, 0));
        _ = XDestroyImage(image);
        return colours.Count;
    }

    /// <summary>What a window manager sends when somebody presses the cross in the title.</summary>
    public void AskToClose()
    {
        // Lays out an XEvent by hand, with its room of 24 longs. On 64-bit Linux the window is the
        // fifth long, the message type the sixth, the format (32-bit items) the seventh, and the
        // data starts at the eighth.
        var news = stackalloc nint[24];
        *(int*)news = ClientMessage;
        news[4] = (nint)window;
        news[5] = XInternAtom(display, "WM_PROTOCOLS", false);
        *(int*)(news + 6) = 32;
        news[7] = XInternAtom(display, "WM_DELETE_WINDOW", false);
        // With an empty event mask the X server hands the event to the client that created the
        // window. The flush is needed because Xlib holds requests back in a buffer.
        _ = XSendEvent(display, window, false, 0, news);
        _ = XFlush(display);
    }

    /// <summary>
    /// Closes this connection; the other program's window is not touched.
    /// </summary>
    public void Dispose() => _ = XCloseDisplay(display);

    /// <summary>
    /// Searches depth first, a parent before its children, and returns 0 when no title matches
    /// exactly.
    /// </summary>
    private static nuint Find(nint display, nuint parent, string title)
    {
        if (XFetchName(display, parent, out var name) != 0)
        {
            var isWanted = Marshal.PtrToStringUTF8(name) == title;
            // Xlib allocated the name, so it is compared first and freed before either way out.
            _ = XFree(name);
            if (isWanted) return parent;
        }
        // Zero means the query failed, for instance because the window went away meanwhile; the
        // search goes on with its siblings.
        if (XQueryTree(display, parent, out _, out _, out var children, out var count) == 0) return 0;
        nuint found = 0;
        for (var i = 0; i < count && found == 0; i++) found = Find(display, ((nuint*)children)[i], title);
        _ = XFree(children);
        return found;
    }

    /// <summary>A window may go while somebody looks at it.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Forgive(nint display, nint fault) => 0;

    /// <summary>
    /// Window and atom numbers are C longs, which nint and nuint match on 64-bit Linux.
    /// </summary>
    [LibraryImport(Library)] private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] private static partial nint XOpenDisplay(string? name);
    [LibraryImport(Library)] private static partial int XCloseDisplay(nint display);
    [LibraryImport(Library)] private static partial nuint XDefaultRootWindow(nint display);
    [LibraryImport(Library)] private static partial int XQueryTree(nint display, nuint window, out nuint root, out nuint parent, out nint children, out uint count);
    [LibraryImport(Library)] private static partial int XFetchName(nint display, nuint window, out nint name);
    [LibraryImport(Library)] private static partial int XFree(nint data);
    [LibraryImport(Library)] private static partial int XGetGeometry(nint display, nuint window, out nuint root, out int x, out int y, out uint width, out uint height, out uint border, out uint depth);
    [LibraryImport(Library)] private static partial nint XGetImage(nint display, nuint window, int x, int y, uint width, uint height, nuint planes, int format);
    [LibraryImport(Library)] private static partial nuint XGetPixel(nint image, int x, int y);
    [LibraryImport(Library)] private static partial int XDestroyImage(nint image);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] private static partial nint XInternAtom(nint display, string name, [MarshalAs(UnmanagedType.Bool)] bool onlyIfExists);
    [LibraryImport(Library)] private static partial int XSendEvent(nint display, nuint window, [MarshalAs(UnmanagedType.Bool)] bool propagate, nint mask, nint* news);
    [LibraryImport(Library)] private static partial int XFlush(nint display);
}

namespace Hearth;

internal static partial class Pictures
{
    private static readonly InterfaceOrder Order = new();
    private static readonly QuadCanvas Canvas = new();

    private static void DrawInterface()
    {
        Canvas.Clear();
        foreach (ref readonly InterfaceOrder.Entry entry in Order.Collect(touches: false))
        {
            Canvas.Begin(InterfaceRoot.PlaceOf(entry.Part.Owner), entry.Alpha, entry.Panel.ClipLines);
            try { ((IInterfaceDrawn)entry.Part).Draw(Canvas); }
            catch (Exception error) { Log.Exception(error); }
        }

        Host.Current.Graphics.DrawInterface(Canvas.Corners, Canvas.Batches);
    }
}

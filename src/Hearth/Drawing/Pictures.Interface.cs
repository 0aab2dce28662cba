/*
 * Gathers the quads of interface parts in the order in which the entries are collected. For the
 * screen, the shared canvas is emptied, refilled and handed to the host. Keep instead fills a
 * canvas of its own, so the shared one stays untouched, and copies the batches into a list.
 */
namespace Hearth;

internal static partial class Pictures
{
    private static readonly InterfaceOrder Order = new();
    private static readonly QuadCanvas Canvas = new();

    /// <summary>What an object and all below it show now, on the reference screen.</summary>
    public static QuadList Keep(SceneObject shown)
    {
        QuadCanvas canvas = new();
        Draw(canvas, new InterfaceOrder().Collect(touches: false, only: shown));
        QuadList kept = new();
        // A new list has both bounds at zero; without this they would take in the origin even when
        // no quad lies there.
        kept.Clear();
        foreach (QuadBatch batch in canvas.Batches)
        {
            for (int i = batch.First * 4; i < (batch.First + batch.Count) * 4; i += 4)
                kept.Add(batch.Texture, canvas.Corners[i], canvas.Corners[i + 1], canvas.Corners[i + 2], canvas.Corners[i + 3]);
        }

        return kept;
    }

    private static void DrawInterface()
    {
        Canvas.Clear();
        Draw(Canvas, Order.Collect(touches: false));
        Host.Current.Graphics.DrawInterface(Canvas.Corners, Canvas.Batches);
    }

    private static void Draw(QuadCanvas canvas, ReadOnlySpan<InterfaceOrder.Entry> entries)
    {
        foreach (ref readonly InterfaceOrder.Entry entry in entries)
        {
            canvas.Begin(InterfaceRoot.PlaceOf(entry.Part.Owner), entry.Alpha, entry.Panel.ClipLines);
            // A part that throws costs only the rest of its own quads; the next entry begins
            // afresh.
            try { ((IInterfaceDrawn)entry.Part).Draw(canvas); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}

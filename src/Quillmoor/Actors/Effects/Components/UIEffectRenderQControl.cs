namespace Quillmoor;

/// <summary>Keeps an effect between the widgets of its panel, at the place of a marker sprite. A queue is a depth counted from 3000.</summary>
public sealed class UIEffectRenderQControl : SceneComponent
{
    public const int LowestQueue = 3000;

    public int QCount = LowestQueue;

    private readonly List<Effect> effects = [];
    private readonly List<Widget> widgets = [];
    private int oriQCount;
    private Sprite? fakeSprite;

    public void SetFakeSprite(Sprite? sprite) => fakeSprite = sprite;

    public void SetQCount(int q)
    {
        QCount = q;
        effects.Clear();
        Owner.FindAll(effects);
        foreach (Effect effect in effects) effect.Depth = q - LowestQueue;
    }

    /// <summary>An effect that was made to lie above the maximum takes that; any other lies at the face.</summary>
    public void SetRenderQIndex(int faceQ, int maxQ) => SetQCount(oriQCount > maxQ ? maxQ : faceQ);

    protected override void Created() => oriQCount = QCount;

    protected override void EachFrame()
    {
        if (!fakeSprite.Exists())
        {
            SetQCount(QCount);
            return;
        }

        // The panel's maximum lies above the face, so only an effect that was made to lie higher needs the search.
        int faceQ = LowestQueue + fakeSprite.Depth;
        if (oriQCount <= faceQ) SetQCount(faceQ);
        else SetRenderQIndex(faceQ, GetMaxRenderQOfPanel(fakeSprite.Owner.FindAbove<Panel>()) + 1);
    }

    private int GetMaxRenderQOfPanel(Panel? panel)
    {
        widgets.Clear();
        panel?.Owner.FindAll(widgets);
        int highest = 0;
        foreach (Widget widget in widgets)
            if (widget.Depth > highest && widget.Owner.FindAbove<Panel>() == panel) highest = widget.Depth;
        return LowestQueue + highest;
    }
}

namespace Quillmoor;

/// <summary>Moves the strip on which the views lie.</summary>
public sealed class ViewChangeProcessor(SceneObject strip, ViewListManager viewListManager)
{
    private const float ChangeSeconds = .5f, SlideBackSeconds = .2f;
    private Tween? slideBack;

    /// <summary>Raised with the view that comes, when a slide begins.</summary>
    public event Action<ViewBase>? OnViewChanging;

    public event Action<ViewBase>? OnViewChanged;

    /// <summary>Another view comes.</summary>
    public bool IsChanging { get; private set; }

    /// <summary>The strip moves by itself.</summary>
    public bool IsViewChanging => IsChanging || slideBack is { IsDone: false };

    /// <summary>Ignored while another change runs; a strip that only slides back makes way.</summary>
    public void ChangeViewTo(int from, int to, bool toRight, bool usingTransition)
    {
        if (IsChanging) return;
        slideBack?.Complete();
        (ViewBase current, ViewBase target) = (viewListManager.GetViewOfIndex(from), viewListManager.GetViewOfIndex(to));
        if (from == to)
        {
            OnViewChanged?.Invoke(target);
            return;
        }

        IsChanging = true;
        target.TurnOnView();
        target.TurnOnUI();
        current.TurnOffUI();
        OnViewChanging?.Invoke(target);
        if (toRight) viewListManager.ReorderToRightDirection(from);
        else viewListManager.ReorderToLeftDirection(from);
        Tween slide = Tween.Move(strip, CentreOf(target), ChangeSeconds, Clock.Real, Ease.OutExpo).Then(() =>
        {
            IsChanging = false;
            TurnOffAllBut(target);
            OnViewChanged?.Invoke(target);
        });
        if (!usingTransition) slide.Complete();
    }

    public void ChangeViewTo(int from, int to) => ChangeViewTo(from, to, viewListManager.IsTargetViewOnRight(from, to), true);

    public void ChangeViewToRight(int curIndex, bool usingTransition) =>
        ChangeViewTo(curIndex, viewListManager.GetRightIndex(curIndex), true, usingTransition);

    public void ChangeViewToLeft(int curIndex, bool usingTransition) =>
        ChangeViewTo(curIndex, viewListManager.GetLeftIndex(curIndex), false, usingTransition);

    /// <summary>Slides back after a drag that has not changed the view.</summary>
    public void RevertViewToOriginal(ViewBase curView)
    {
        if (IsViewChanging) return;
        slideBack = Tween.Move(strip, CentreOf(curView), SlideBackSeconds, Clock.Real, Ease.OutExpo).Then(() => TurnOffAllBut(curView));
    }

    private Vector3 CentreOf(ViewBase view) => strip.LocalPosition with { X = -view.Owner.LocalPosition.X };

    /// <summary>A finger that goes both ways has turned on both neighbours.</summary>
    private void TurnOffAllBut(ViewBase view)
    {
        for (int i = 0; i < viewListManager.ViewsCount; i++)
            if (viewListManager.GetViewOfIndex(i) is { IsOn: true } other && other != view) other.TurnOffView();
    }
}

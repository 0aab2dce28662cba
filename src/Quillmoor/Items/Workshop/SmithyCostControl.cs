namespace Quillmoor;

/// <summary>The card of a work that costs gold and materials.</summary>
public abstract class SmithyCostControl : SmithySelectedItemControl
{
    public const int Height = 312;

    public Label MaterialLabel;
    public UiRequiredMaterialsHolder Materials;

    /// <summary>Stands on the page's button, and guards it.</summary>
    public CheckCost GoldCost;

    /// <summary>Says so when one is short.</summary>
    public bool RequireMaterials()
    {
        if (!Materials.CanPass()) Materials.AfterFailure();
        return Materials.CanPass();
    }

    protected override void Clear()
    {
        base.Clear();
        MaterialLabel.Text = ConstString.UI_RequiredMaterials_Small;
        Materials.Clear();
        GoldCost.SetAmount(0);
    }

    protected SceneObject FormWithMaterials(SceneObject head) => Form(head, SmithyKit.Materials(out MaterialLabel, out Materials));
}

namespace Quillmoor;

/// <summary>A page with a search, whose result pushes the list below it down.</summary>
/// <param name="resultHeight">The room that the result takes.</param>
public abstract class SearchPage(int resultHeight) : TabPage
{
    private const int ListHeight = 657, SubTitleHeight = 44, SearchWidth = 170;

    /// <summary>What is left between the head and the list.</summary>
    private const int FormHeight = TallList - ListHeight - SubTitleHeight;

    public Label SearchButtonLabel;
    public InputField Input;
    public SceneObject MiddleGroup;
    public Panel ListPanel;
    public ScrollIndicator ScrollIndicator;
    private SceneObject result = null!;

    /// <summary>What is searched for.</summary>
    protected string Wanted => Input.Value.Trim();

    public void RefreshScrollIndicator() => ScrollIndicator.Refresh();

    /// <summary>Takes the result away, and what was searched for.</summary>
    public void ResetSearchingForm()
    {
        Input.Value = "";
        ShowResult(isShown: false);
    }

    protected SceneObject SearchLine(string name, TextRule rule, Action search)
    {
        SceneObject field = Kit.Field("Input", Inside - SearchWidth - Gap, rule).Into(out Input);
        Input.Submitted = SearchAnew;
        return Kit.Horizontal(name, Gap, field,
            Kit.Button("Search", SearchWidth, Tone.Sky, SearchAnew, height: SmallButton).Into(out SearchButtonLabel));

        // Who was found before must not stand under a name that nobody has.
        void SearchAnew()
        {
            ShowResult(isShown: false);
            search();
        }
    }

    /// <summary>Everything between the top of the page and its bar.</summary>
    protected SceneObject Body(SceneObject form, SceneObject found, int cell, SceneObject row, out Label subTitle)
    {
        SceneObject list = List(ListHeight, cell, row).WithArrows().Into(out ListPanel).Into(out ScrollIndicator);
        float listTop = list.LocalPosition.Y + ListHeight / 2f, formBottom = listTop + SubTitleHeight;
        return Kit.Group("Body",
            form.At(0, formBottom + FormHeight / 2f),
            found.At(0, formBottom - resultHeight / 2f).Taken(out result).Hidden(),
            Kit.Group("Middle",
                Kit.Text("Subtitle", 23, width: Inside, color: Hue.Second).At(0, listTop + SubTitleHeight / 2f).Into(out subTitle),
                list).Taken(out MiddleGroup));
    }

    protected void ShowResult(bool isShown)
    {
        int room = isShown ? resultHeight : 0;
        result.Active = isShown;
        MiddleGroup.At(0, -room);
        ListPanel.ClipRegion = ListPanel.ClipRegion with { Y = room / 2f, Height = ListHeight - room };
        RefreshScrollIndicator();
    }
}

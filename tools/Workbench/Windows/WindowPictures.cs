/*
 * Takes a picture of each sample window and then of each page of the kit, all in one run of the
 * game. Start hangs this component under the interface's root, and its Started sets off the whole
 * round, which ends by quitting the game. The album decides which names are wanted and keeps the
 * first exit-worthy problem's text for the exit code.
 */
namespace Quillmoor.Workbench;

/// <summary>Opens one window after the other on the account "late", and then the pages with the parts of the kit.</summary>
public sealed class WindowPictures : SceneComponent
{
    private const float SecondsToRest = 1.3f;
    /// <summary>
    /// Pages start at this depth and the panel behind them has half of it, so the backdrop stays
    /// beneath.
    /// </summary>
    private const int PageDepth = 1000;

    private readonly Album album;

    private WindowPictures(Album album) => this.album = album;

    public static int Run(string[] arguments) => Album.Fill("Windows", arguments, Start);

    protected override void Started() => Run(EnterAndTakeAll());

    private static void Start(Album album) =>
        _ = new SceneObject("Pages", MainUiConnector.Instance.UiRoot) { new Panel { Depth = PageDepth / 2 }, new WindowPictures(album) };

    private IEnumerator<Wait> Take(string name)
    {
        yield return Wait.RealSeconds(SecondsToRest);
        yield return Wait.For(album.Take(name));
    }

    private IEnumerator<Wait> EnterAndTakeAll()
    {
        yield return Wait.For(ReadyMadeGame.Play("windows", ["account late", "wait 1"], album.Fail));
        // When the account fails no pictures are taken, yet the game must still quit or the tool
        // would hang.
        if (album.Problem.Length == 0) yield return Wait.For(TakeAll());
        Host.Current.Quit();
    }

    private IEnumerator<Wait> TakeAll()
    {
        foreach ((string name, Action open) in WindowSamples.All.Where(sample => album.Wants(sample.Key)))
        {
            open();
            yield return Wait.For(Take(name));
            WindowSamples.Clear();
            // A message left over from one window would show in the next picture.
            yield return Wait.Until(() => MainUiConnector.Instance.UiRoot.Find<UiSystemMessageBase>() is null);
        }

        // Added only after the windows are done, so that it does not stand in their pictures.
        Owner.Add(Kit.Picture("Evening", "white", InterfaceRoot.ReferenceWidth, InterfaceRoot.ReferenceHeight, Color.Of(0x6A4A7A)));
        foreach (string path in KitSamples.Pages.Where(album.Wants))
        {
            SceneObject made = Templates.Create(path, Owner)!;
            // Panels get rising depths in the order they are found, hidden ones too: three panels
            // get 1000, 1001 and 1002.
            int depth = PageDepth;
            foreach (Panel panel in made.FindAll<Panel>(inactive: true)) panel.Depth = depth++;
            yield return Wait.For(Take(path));
            // Gone at once, so that two pages never share a picture.
            made.DestroyNow();
        }
    }
}

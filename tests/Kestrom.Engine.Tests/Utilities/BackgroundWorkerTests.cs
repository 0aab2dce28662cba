/*
 * Checks a worker that runs DoWork in the background but hands over the outcome when its owner
 * calls Update. A run therefore goes from RunWorkerAsync through repeated updates to
 * RunWorkerCompleted, and the tests collect those events in a list.
 */
using Kestrom.Engine.Utilities;

namespace Kestrom.Engine.Tests.Utilities;

public class BackgroundWorkerTests
{
    private readonly BackgroundWorker worker = new();
    private readonly List<RunWorkerCompletedEventArgs> completed = [];

    public BackgroundWorkerTests() => worker.RunWorkerCompleted += (_, e) => completed.Add(e);

    /// <summary>
    /// IsBusy is read after each update, because the update is what delivers the outcome and frees
    /// the worker. After ten seconds the test fails instead of hanging.
    /// </summary>
    private void Finish() => Assert.True(SpinWait.SpinUntil(() =>
    {
        worker.Update();
        return !worker.IsBusy;
    }, TimeSpan.FromSeconds(10)));

    [Fact]
    public void Outcome_arrives_with_the_update_and_the_worker_is_free_again()
    {
        worker.DoWork += (_, e) => e.Result = (int)e.Argument! / 2;
        worker.RunWorkerAsync(8);
        Assert.Equal("Background Worker is already running", Assert.Throws<InvalidOperationException>(() => worker.RunWorkerAsync()).Message);
        Finish();
        // The cast of this string to int throws inside DoWork, and the exception must arrive as
        // Error, not escape from Update.
        worker.RunWorkerAsync("no number");
        Finish();

        Assert.Equal(4, completed[0].Result);
        Assert.IsType<InvalidCastException>(completed[1].Error);
    }

    [Fact]
    public void Work_sees_that_it_should_stop()
    {
        // The result is true only if the work saw the request itself; running out of time would
        // give false.
        worker.DoWork += (_, e) => e.Result = SpinWait.SpinUntil(() => e.IsCanceled, TimeSpan.FromSeconds(10));
        worker.RunWorkerAsync();
        worker.CancelAsync();
        Finish();
        Assert.Equal((true, true), (completed[0].Result, completed[0].IsCanceled));
    }
}

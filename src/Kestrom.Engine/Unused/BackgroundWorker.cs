namespace Kestrom.Engine.Utilities;

public delegate void DoWorkEventHandler(object sender, DoWorkEventArgs e);

public delegate void RunWorkerCompletedEventHandler(object sender, RunWorkerCompletedEventArgs e);

/// <summary>Does one piece of work on a thread of its own and hands the outcome to the thread that calls <see cref="Update"/>.</summary>
public class BackgroundWorker
{
    private Thread? _thread;
    private volatile DoWorkEventArgs? _doWorkArgs;
    private volatile bool _isCanceled;

    /// <summary>Raised on the worker's thread.</summary>
    public event DoWorkEventHandler? DoWork;

    /// <summary>Raised by <see cref="Update"/>, also when the work failed.</summary>
    public event RunWorkerCompletedEventHandler? RunWorkerCompleted;

    public bool IsBusy => _thread is not null;

    public void RunWorkerAsync(object? argument = null)
    {
        if (IsBusy) throw new InvalidOperationException("Background Worker is already running");
        _isCanceled = false;
        _thread = new Thread(() => Work(argument)) { IsBackground = true };
        _thread.Name = "tBgW" + _thread.ManagedThreadId;
        _thread.Start();
    }

    /// <summary>Asks the work to stop, which it does when it likes.</summary>
    public void CancelAsync()
    {
        if (IsBusy) _isCanceled = true;
    }

    /// <summary>Delivers the outcome once the work is done.</summary>
    public void Update()
    {
        if (!IsBusy || _doWorkArgs is not { } done) return;
        try
        {
            RunWorkerCompleted?.Invoke(this, new RunWorkerCompletedEventArgs(done.Result, done.Error, done.IsCanceled));
        }
        finally
        {
            _thread = null;
            _doWorkArgs = null;
            _isCanceled = false;
        }
    }

    private void Work(object? argument)
    {
        DoWorkEventArgs args = new(argument, () => _isCanceled);
        try
        {
            DoWork?.Invoke(this, args);
        }
        catch (Exception e)
        {
            args.Error = e;
        }
        _doWorkArgs = args;
    }
}

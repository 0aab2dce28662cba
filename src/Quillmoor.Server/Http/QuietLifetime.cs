using Microsoft.Extensions.Hosting;

namespace Quillmoor.Server.Http;

/// <summary>Lives as long as the <see cref="GameServer"/> and listens to no signals.</summary>
internal sealed class QuietLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}

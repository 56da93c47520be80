/*
 * Chooses between the worker, a batch and a single run in a window, and returns the exit code.
 */
using Quorvane.Playtest;

const int kWrongUsage = 2;

if (args is [PlaytestWorker.kName]) return PlaytestWorker.Run();

PlaytestOptions options;
PlaytestSubject subject;
try
{
    options = PlaytestOptions.Parse(args);
    // A batch runs inside the try as well, so an ArgumentException that leaves it also ends in the
    // usage text and exit code 2.
    if (options.Subject == PlaytestBatch.kName) return new PlaytestBatch(options).Run();
    subject = PlaytestSubjects.Create(options);
}
catch (ArgumentException e)
{
    Console.Error.WriteLine(e.Message);
    Console.Error.WriteLine(PlaytestOptions.kUsage);
    return kWrongUsage;
}

return PlaytestWindow.Run(options, subject);
